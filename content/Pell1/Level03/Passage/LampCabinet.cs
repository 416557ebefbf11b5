/*
 * Takes the lamp cabinet from a missing lens to a solved puzzle, and builds its close-up.
 * AtLampCabinet chains three stages: the lens is dropped in place, which shows the lamps area; the
 * puzzle on that area is solved; an automatic step in the passage then hides the cabinet.
 * LampCabinet models the lens as a separate part, so that the scene can keep it hidden until it is
 * fitted.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    /// <summary>Its beams run along a cable to the sea marks next door.</summary>
    private void AtLampCabinet(Place inside)
    {
        // Same rectangle as the cabinet on the next line. The last step hides the cabinet and
        // shows this, so the spot still answers a touch, now with the news line.
        var shining = inside.Area("shining lamps", 1235, 215, 240, 450).Says("Pell_L3_News_0").Hidden();
        var cabinet = ZoomShot(4, inside.Area("lamp cabinet", 1235, 215, 240, 450), LampCabinet.Ground);
        var fit = StepsIn(7, cabinet);
        var lens = cabinet.Part(LampCabinet.LensInPlace).Hidden();
        var lensInRoom = inside.Part(PassageRoom.Lens).Hidden();
        // Set before the puzzle below takes it, and hidden until the lens is in, so that the lamps
        // can't be played too early.
        lamps = cabinet.Area("lamps", 130, 80, 1000, 700).Hidden();
        var fitted = fit.Drop(Glass, LampCabinet.LensInPlace).Says(Line(17)).Sounds(HouseSounds.GlassClink)
            .Plays(0.5f, clip => clip.Appear(lens)).Shows(lamps, lensInRoom);
        fitted.Completed.Says("Pell_L3_Lens");
        fitted.Started.Calls(Hub.AddCustomStringToSaveData, "PuzzleClick");
        var buoys = Puzzle(1, lamps, LampCabinet.Ground, new LampBoard()).Tips("Pell_L3_Tip_0", "Pell_L3_Tip_1")
            .AgainstTheClock(240, script.AskedAtLamps);
        buoys.Solved.Calls(script.PuzzleCompletedBG2);
        script.Challenge = buoys.Limits;
        StepsOn(27, passage.Group("cable of lights")).Automatic().Sounds(HouseSounds.LampOn).Hides(cabinet).Shows(shining).ThenCloses()
            .TellsOf(hall, "Pell_L3_News_0").Started.Calls(script.Onraycasting);
    }
}

/// <summary>Three brass lighthouses in a cabinet. One lamp has lost its lens.</summary>
internal sealed class LampCabinet() : SmallSet(QuayLight.Passage, centimetre: 13.6f, above: 5, far: 150)
{
    /// <summary>
    /// Has to stay above the two paintings: static initialisers run from top to bottom, and both
    /// call View.
    /// </summary>
    private static readonly LampCabinet View = new();
    public static Painting Ground { get; } = View.Background("lamp-cabinet");
    public static Painting LensInPlace { get; } = View.Part("lamp-cabinet-lens");

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Plaster.Of(new(168, 162, 128)));

    protected override void Build(Set set)
    {
        var (brass, sea) = (Material.Brass.Lit(-0.08f), Makings.Glaze(new(52, 96, 128)));
        set.Shape(c => QuaySets.Wainscot(c, 22));
        set.Shape(c => c.Case(brass, new(0, 0, 8), new(86, 58, 26), 3.4f, 1.6f));
        // Seven strips of water lie three apart, at depths -1 to 17. Even strips have their second
        // and fourth points at 23.6, odd ones at 24.6 and a lighter tone, so neighbours never run
        // level.
        set.Shape(c =>
        {
            // The harbour in small: felted water, two boats, and a buoy that waits for light.
            for (var i = 0; i < 7; i++)
                c.Bend(sea.Lit(i % 2 * 0.1f), 2.2f, 2.2f, 0, new(-39, 24.6f, i * 3 - 1),
                    new(-20, 23.6f + i % 2, i * 3 - 1), new(0, 24.8f, i * 3 - 1),
                    new(20, 23.6f + i % 2, i * 3 - 1), new(39, 24.6f, i * 3 - 1));
            foreach (var (x, z, turn, size) in new[] { (-12f, 17f, 14f, 0.3f), (35.4f, 16, 196, 0.24f) })
                using (c.At(x, 22.8f, z, turn, 0, 5, size))
                    c.Put(SteamerPieces.Steamer);
            using (c.At(10.4f, 22.4f, 16, roll: 9))
            {
                c.Turned(Makings.Glaze(new(226, 172, 74)), "M0 0L2.8 0L2.2 -1.6L0 -1.8Z", 0.3f);
                c.Rod(Makings.Dark, 0.3f, 0.3f, 0, new(0, -1, 0), new(0, -7, 0));
                c.Cut(Makings.Glaze(Makings.Red), "M0 -7L4 -5.6L0 -4.2Z", 0.4f, 0.1f);
            }
            foreach (var side in new[] { -1, 1 })
                c.Bolts(Material.Steel, new(side * 41.4f, 0, 21), 0.1f, 48, 0.9f);
        });
        // The towers stand at -25, 0 and 25, and i != 0 leaves the middle one without its lens.
        // The part below adds it at x 0 with the same 0.98 scale; change both together.
        foreach (var i in new[] { -1, 0, 1 })
            set.Put(QuayThings.Lighthouse(hasLens: i != 0), i * 25, 23, 6, scale: 0.98f);
        set.Apart("lamp-cabinet-lens", QuayThings.Lens, 0, -8.36f, 7.3f, scale: 0.98f);
    }
}
