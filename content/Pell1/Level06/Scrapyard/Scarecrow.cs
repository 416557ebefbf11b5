/*
 * Builds the close view of the scarecrow, where the shed key hangs. AtScarecrow gets the key drawn
 * in the yard and hides it once the one here is taken, so the two views agree. Arrange paints the
 * key as a part of its own, so that it can vanish from the ground.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtScarecrow(Thing key)
    {
        var scarecrow = ZoomShot(16, scrapyard.Area("scarecrow", 866, 348, 120, 146), Scarecrow.Ground);
        scarecrow.Area("hat with a feather", 250, 20, 760, 250).Says("Pell_L6_HatFeather");
        scarecrow.Refuses("Pell_L6_ByHand", Pliers);
        scarecrow.Collectable(ShedKey, Scarecrow.Key).Hides(key).Taken.Says(Line(34));
    }
}

/// <summary>Exhaust pipes in a good hat.</summary>
internal sealed class Scarecrow() : CloseUp(DesertLight.Afternoon)
{
    private static readonly Scarecrow View = new();
    public static Painting Ground { get; } = View.Background("scarecrow-close-up");
    public static Painting Key { get; } = View.Part("scarecrow-key");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            DesertLand.Far(p, ScrapyardRoom.Ground, -1500, -500, 2.2f);
            p.PutAt(YardThings.ScarecrowFromNear, 630, 2180, 12.4f, Footing.Free);
        });
        s.ApartBehind("scarecrow-key",
            () => s.OnBack(p => p.Put(new Prop(DesertThings.ShedKey), 630, 830, 360, Footing.Hanging)));
        // The head goes on after the key, at the same point and scale as the body, so it covers
        // what hangs round the neck.
        s.OnBack(p => p.PutAt(YardThings.ScarecrowsHead, 630, 2180, 12.4f, Footing.Free));
    }
}
