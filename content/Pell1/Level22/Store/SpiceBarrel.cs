using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_22;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    private Puzzle spices = null!;

    /// <summary>A barrel that wants to be seasoned before it opens.</summary>
    private void AtSpiceBarrel()
    {
        var afar = store.Part(TinCity.Lid);
        var barrel = ZoomShot(28, store.Area("spice barrel", TinCity.BarrelAt), SpiceBarrel.Ground);
        var crank = barrel.Collectable(Crank, SpiceBarrel.Crank).Hidden();
        var lid = barrel.Part(SpiceBarrel.Lid).Refuses("Pell_L22_Seasoned");
        var empty = barrel.Part(SpiceBarrel.EmptyLid).Hidden();
        spices = Puzzle(2, lid, SpiceLid.Ground, new SpiceLid()).Tips("Pell_L22_Hint_Puzzle_2", "Pell_L22_Hint_Puzzle_2_2", SpiceLid.SmallTip, SpiceLid.BigTip).AgainstTheClock(240, script.AskedForChallenge);
        spices.Solved.Calls(script.BarrelIsOpen);
        spices.Says(spices.Manager.OnPuzzleOpened, "Pell_L22_Hint_Puzzle_2").Says(spices.Rules<SpiceRings>().Stranded, "Pell_L22_Spices_Left");
        script.PuzzleChallengeScript = spices.Limits;
        StepsIn(24, barrel).Automatic().Sounds(HouseSounds.DrawerOpen).Plays(1.2f, clip => clip.Show(crank).Hide(lid, 0).Show(empty, 0).Shift(empty, 420, 60, 0.1f, 1).Vanish(empty, 0.7f, 1.1f)).Hides(afar);
    }
}

/// <summary>From above, with its lid or without. In it lies what has seasoned the soup for years.</summary>
internal sealed class SpiceBarrel() : StoreView(930, 820, centimetre: 12, above: 56, far: 220)
{
    private static readonly SpiceBarrel View = new();
    public static Painting Ground { get; } = View.Background("spice-barrel-near");
    public static Painting Lid { get; } = View.Part("lid-of-spices");
    public static Painting EmptyLid { get; } = View.Part("lid-without-spices");
    public static Painting Crank { get; } = View.Part("crank-among-chillies");

    protected override void Build(Set set)
    {
        Material wood = new(new(168, 108, 66), Grain.Wood, 1, 0.8f);
        set.Stones(new(new(118, 126, 150), Grain.Stone, 1, 0.6f) { IsMatt = true }, 0, 78, 0, 190, 190, 30);
        set.Shape(c =>
        {
            c.Turned(wood, "M0 76L29 76C37 56 37 26 32 4L0 4Z", 1);
            c.Turned(wood.Lit(-0.4f), "M0 26L28 26L28.6 0L0 0Z", 0.4f, cut: true);
            foreach (var (y, radius) in new[] { (12f, 33.6f), (30, 35) })
                c.Hoop(Steel, y, radius, 1.4f);
            for (var i = 0; i < 46; i++)                        // chillies, bay leaves, pepper
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var far = 3.8f * MathF.Sqrt(i);
                if (i % 3 == 0)
                    c.Bend(Glaze(Red), 1.7f, 0.4f, 0, new(sin * far - 4, 20, cos * far), new(sin * far, 18.4f, cos * far + 1), new(sin * far + 5, 19.4f, cos * far - 1));
                else
                    c.Ball(i % 3 == 1 ? Glaze(new(60, 52, 56)) : Glaze(new(112, 150, 80)), new(sin * far, 20, cos * far), i % 3 == 1 ? new Vector3(2.2f, 2.2f, 2.2f) : new Vector3(4.4f, 0.9f, 2.4f));
            }
        });
        set.Put(Finds.Garlic, -45, 62, 22, 10, scale: 1.1f);
        set.Put(Finds.Salt, 46, 64, 10, -10, scale: 1.1f);
        set.Apart("crank-among-chillies", Set.Lying(StoreFinds.Crank, 20), 0, 16, 0, scale: 1.5f);
        set.Apart("lid-of-spices", SpiceLid.Small(isEmpty: false), 0, 0, 0);
        set.Apart("lid-without-spices", SpiceLid.Small(isEmpty: true), 0, 0, 0);
    }
}
