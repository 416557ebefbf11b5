/*
 * Lets the player look closely at the umbrella stand in the truck bay and take the spanner from
 * it. AtUmbrellaStand wires the scene: the bay and the close-up each have their own picture of the
 * spanner, so taking it in the close-up must also clear the one in the bay. NineUmbrellas paints
 * the close-up, with the spanner apart from its ground.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    private void AtUmbrellaStand()
    {
        var far = bay.Part(BayRoom.Spanner);
        var stand = ZoomShot(5, bay.Area("umbrella stand", BayRoom.UmbrellasAt), NineUmbrellas.Ground).Greets("Pell_L25_Bay_Umbrellas");
        stand.Area("umbrellas", NineUmbrellas.UmbrellasAt).Says("Pell_L25_Bay_Umbrella");
        stand.Area("boots", NineUmbrellas.BootsAt).Says("Pell_L25_Bay_Boots");
        var others = bay.Area("umbrellas that open", BayRoom.UmbrellasAt).Says("Pell_L25_Bay_Umbrella").Hidden();          // the door behind them would answer
        stand.Collectable(Spanner, NineUmbrellas.Spanner).Hides(far).Shows(others);
    }
}

/// <summary>Nine umbrellas below a mountain that has a roof.</summary>
internal sealed class NineUmbrellas() : BayView(240, 700, centimetre: 7.4f, above: 12, far: 260)
{
    private static readonly NineUmbrellas View = new();
    public static Painting Ground { get; } = View.Background("umbrella-stand");
    public static Painting Spanner { get; } = View.Part("spanner-among-umbrellas");

    public static readonly SKRectI UmbrellasAt = SKRectI.Create(400, 130, 330, 700), BootsAt = SKRectI.Create(790, 545, 280, 270);

    protected override void Build(Set set)
    {
        Plates(set, -44, 60);
        set.Stones(BayClay.Flag, 0, 50, 0, 240, 130, 30);
        set.Put(BayClay.UmbrellaStand, -8, 50, 0);
        set.Put(Finds.Boot, 34, 50, 6, -30);
        set.Put(Finds.Boot, 46, 50, -6, -14);
        // Its position equals that of the stand put above, so the spanner sits in it; move both
        // together.
        set.Apart("spanner-among-umbrellas", new(BayClay.SpannerInItsStand), -8, 50, 0);
    }
}
