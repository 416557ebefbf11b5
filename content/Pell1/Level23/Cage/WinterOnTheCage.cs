/*
 * Lets the player pull the winter tarpaulin off the cage with the boat hook. PullOffTheWinter
 * opens a near view, waits for the hook on the ring, lifts the cloth out of the picture, then
 * hides it both near and far and shows the bear it was given. WinterNear models cage, bear and
 * cloth, with the cloth apart so that it can move.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>One pull, and it is June.</summary>
    private void PullOffTheWinter(Thing bear)
    {
        var cloth = cage.Part(CageRoom.Winter);
        var winter = ZoomShot(19, cage.Area("tarpaulin", 632, 210, 630, 600), WinterNear.Ground);
        var near = winter.Framed("winter").Part(WinterNear.Cloth);
        winter.Greets(Line(27), of: near);
        // A first pull of 30 up, a rest of 0.1, then the lift of 880. Only afterwards are winter,
        // cloth and near hidden together; leaving out cloth would keep the tarpaulin on the cage
        // from afar.
        StepsIn(19, winter).Drop(BoatHook, WinterNear.Ring).Says(Line(27)).Refuses("Pell_L23_Wrong_0", Scratcher).Sounds(HouseSounds.Cloth)
            .Plays(1.2f, clip => clip.Shift(near, 0, -30, 0, 0.4f).Shift(near, 0, -880, 0.5f, 1.2f, Engine.Ease.InQuad)).Hides(winter, cloth, near).Shows(bear).ThenCloses().Completed.Says("Pell_L23_Unwrapped");
    }
}

/// <summary>The upper edge of the cloth: a snowflake, cotton wool, and a ring that hangs too high for a hand.</summary>
internal sealed class WinterNear() : CageView(1000, 470, centimetre: 4.6f, above: 3, far: 420)
{
    private const float Floor = 150;

    private static readonly WinterNear View = new();
    public static Painting Ground { get; } = View.Background("cage-below-the-cloth");
    public static Painting Cloth { get; } = View.Part("winter-from-near");
    public static SKRectI Ring { get; } = SKRectI.Create(880, 236, 190, 180);

    protected override void Build(Set set)
    {
        set.Reach = 30;
        set.Put(CageClay.Cage, 0, Floor, -100);
        set.Put(CageClay.Door(), 0, Floor, -100);
        set.Put(Bear.In(Bear.Waiting with { Nod = 16, Tilt = 7, Turn = -14 }), 0, Floor - CageClay.Floor, -66, 180);
        set.Apart("winter-from-near", CageClay.Winter, 0, Floor, -100);
    }
}
