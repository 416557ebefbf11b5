using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    private void AtUmbrellaStand()
    {
        var far = bay.Part(BayRoom.Spanner);
        ZoomShot(5, bay.Area("umbrella stand", BayRoom.UmbrellasAt), NineUmbrellas.Ground).Greets("Pell_L25_Bay_Umbrellas").Collectable(Spanner, NineUmbrellas.Spanner).Hides(far);
    }
}

/// <summary>Nine umbrellas below a mountain that has a roof.</summary>
internal sealed class NineUmbrellas() : BayView(240, 700, centimetre: 7.4f, above: 12, far: 260)
{
    private static readonly NineUmbrellas View = new();
    public static Painting Ground { get; } = View.Background("umbrella-stand");
    public static Painting Spanner { get; } = View.Part("spanner-among-umbrellas");

    protected override void Build(Set set)
    {
        Plates(set, -44, 60);
        set.Stones(BayClay.Flag, 0, 50, 0, 240, 130, 30);
        set.Put(BayClay.UmbrellaStand, -8, 50, 0);
        set.Put(Finds.Boot, 34, 50, 6, -30);
        set.Put(Finds.Boot, 46, 50, -6, -14);
        set.Apart("spanner-among-umbrellas", new(BayClay.SpannerInItsStand), -8, 50, 0);
    }
}
