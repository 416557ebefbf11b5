/*
 * Wires the close-up of the creepers and paints it. AtCreepers gives each tool of the bag its own
 * clip, sound, script call and line on one stem; the saw's step also takes the creepers out of the
 * room and uncovers the pond. The pictures come from CreepersView, which builds stem, cut stem and
 * tools as separate pieces, so that clips can swap and move them over a fixed ground. Tool numbers
 * join the two halves.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    private Thing pond = null!;
    private Step saw = null!;

    /// <summary>Six tools from the bag. One of them has teeth.</summary>
    private void AtCreepers()
    {
        // It lies wholly inside the area of the creepers declared below (x 1150 to 1630 against
        // 1130 to 1650), so it stays hidden until the saw's step shows it.
        pond = gate.Area("pond", 1150, 500, 480, 390).Hidden();
        var before = gate.Part(GateRoom.Creepers);
        var creepers = ZoomShot(4, gate.Area("creepers", 1130, 300, 520, 590), CreepersView.Ground).Refuses(Line(4));
        creepers.Opened.Calls(script.IsBagProsesHere);
        creepers.Closed.Calls(script.BagIsClosed);
        var (whole, cut) = (creepers.Part(CreepersView.Stem), creepers.Part(CreepersView.Cut).Hidden());
        creepers.Spot("creepers without a tool", 300, 150, 660, 560).Says(Line(4)).Refuses("Pell_L17_Wrong_0", Torch);
        var stem = creepers.Spot("stem", 300, 150, 660, 560).Says(Line(4)).Refuses("Pell_L17_Wrong_0", Torch).Hidden();
        var tools = BagSequence(stem);
        (Action Used, int Line, SoundRecipe Sound)[] ways =
        [
            (script.HiddenGameSwordAnimCompleteProcess, 5, InterfaceSounds.WoodKnock), (script.HiddenGameMaceAnimCompleteProcess, 6, HouseSounds.WaterDrop),
            (script.HiddenGameSickleAnimCompleteProcess, 7, HouseSounds.Cloth), (script.SawDropProcess, 10, RuinSounds.Saws),
            (script.HiddenGameAxeAnimCompleteProcess, 8, HouseSounds.MetalClang), (script.HiddenGameCutterAnimCompleteProcess, 9, HouseSounds.LockNotch),
        ];
        for (var tool = Sword; tool <= Pincers; tool++)
        {
            var look = creepers.Part(CreepersView.Tools[tool]).Hidden();
            var step = tools.Drop(tool).Sounds(ways[tool].Sound);
            // The saw's nine strokes end at 0.2 + 9 × 0.22 = 2.18 seconds, and whole and cut
            // change places between 2.1 and 2.2, under the last stroke. The other tools strike
            // three times, end at 1.1 and fade from 1.2, with the stem left as it was.
            if (tool == Saw)
                step.Plays(2.9f, clip => Strokes(clip.Appear(look, 0, 0.2f), look, 9, 46, 0.22f).Vanish(look, 2.1f, 2.3f).Vanish(whole, 2.1f, 2.2f).Appear(cut, 2.1f, 2.2f));
            else
                step.Plays(1.5f, clip => Strokes(clip.Appear(look, 0, 0.2f), look, 3, tool == Axe ? 120 : 34, 0.3f).Vanish(look, 1.2f, 1.5f));
            step.Started.Calls(ways[tool].Used);
            step.Completed.Says(Line(ways[tool].Line));
        }
        saw = tools.Steps[Saw].Hides(creepers, before, packedChest).Shows(pond).ThenCloses();
        script.hiddenObjectItemPlayAnimation = stem.Object.Require<HiddenObjectItemPlayAnimation>();
    }

    private static AnimationClip Strokes(AnimationClip clip, Thing tool, int count, float far, float seconds)
    {
        // Even strokes go out, odd ones come back to 0. The first waits 0.2 seconds, which is how
        // long the tool takes to appear. An odd count ends out there: with far at 46 the saw stops
        // at 46, 13.8.
        for (var i = 0; i < count; i++)
            clip.Shift(tool, i % 2 == 0 ? far : 0, i % 2 == 0 ? far * 0.3f : 0, 0.2f + i * seconds, 0.2f + (i + 1) * seconds, Ease.InOutSine);
        return clip;
    }
}

/// <summary>One stem like an arm, nine hundred leaves, and a green shimmer behind them.</summary>
internal sealed class CreepersView() : GateView(1390, 620, centimetre: 10, above: 4, far: 220)
{
    /// <summary>
    /// Static members are filled from top to bottom, so View has to stand above the paintings that
    /// ask it.
    /// </summary>
    private static readonly CreepersView View = new();
    public static Painting Ground { get; } = View.Background("creepers-near");
    public static Painting Stem { get; } = View.Part("creeper-stem");
    public static Painting Cut { get; } = View.Part("creeper-cut");

    /// <summary>In the order of the bag.</summary>
    public static Painting[] Tools { get; } = [.. new[] { "sword", "dipper", "sickle", "saw", "ice-axe", "pincers" }.Select(tool => View.Part($"creeper-and-{tool}"))];

    /// <summary>
    /// Doesn't call the base, so the blurred room isn't drawn here, just green light.
    /// </summary>
    protected override void Behind(Painter p)
    {
        p.Blend(Whole, new(46, 108, 84), new(96, 190, 130), new(40, 112, 92));
        using var all = Paths.Box(Whole);
        p.Shining(all, 0.8f);
        p.Later(q => q.Glow(640, 470, 330, new(150, 255, 176), 0.4f));
    }

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            for (var i = 0; i < 17; i++)
            {
                var x = i * 9 - 72;
                c.Creeps(i % 3 == 0 ? 3 : 1.9f, 5, 15, i + 5, new(x + 6, -56, -26 + i % 3 * 6), new(x - 3, -18, -20 + i % 4 * 5), new(x + 4, 20, -24 + i % 3 * 5), new(x - 2, 56, -22));
            }
        });
        set.Shape(c =>
        {
            // These two ends belong to the ground and stop at x ±34. The whole stem and the cut
            // one start at ±36 with the same thickness of 7, so either joins on to them.
            foreach (var side in new[] { -1, 1 })
                c.Bend(RuinLight.Creeper.Lit(-0.06f), 8, 7, 0, new(side * 84, side * 12 - 30, -8), new(side * 60, side * 10 - 12, 0), new(side * 34, side * 6, 5));
        });
        set.Apart("creeper-stem", new(c =>
        {
            c.Bend(RuinLight.Creeper.Lit(0.06f), 7, 7, 0, new(-36, -6, 5), new(-12, 4, 8), new(12, -4, 8), new(36, 6, 5));
            foreach (var (x, roll) in new[] { (-24f, -40f), (-6, 30), (14, -26), (27, 50) })
                c.Blade(new(x, -4, 13), 17, 10, 20, roll, RuinLight.Leaf.Lit(0.1f));
            for (var i = 0; i < 4; i++)
                c.Ball(RuinLight.Creeper.Lit(-0.2f), new(i * 15 - 24, 2, 14), new System.Numerics.Vector3(2.4f, 1.4f, 1));
        }), 0, 0, 0);
        set.Apart("creeper-cut", new(c =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                c.Bend(RuinLight.Creeper.Lit(0.06f), 7, 7, 0, new(side * 36, side * 6, 5), new(side * 26, 13, 8), new(side * 21, 30, 10));
                c.Ball(new(new(226, 222, 150), Grain.Wood), new(side * 20.6f, 35, 10.6f), new System.Numerics.Vector3(6.4f, 3, 6.4f));
            }
        }), 0, 0, 0);
        // Each name must complete one that Tools asks for, as in creeper-and-saw. The order is
        // free here, since the pieces are found by name.
        foreach (var (name, tool, roll, scale) in new[]
            { ("sword", ChestTools.Sword, -50f, 1f), ("dipper", ChestTools.Dipper, -40, 1.2f), ("sickle", ChestTools.Sickle, -60, 1), ("saw", ChestTools.Saw, -66, 1), ("ice-axe", ChestTools.IceAxe, -46, 1), ("pincers", ChestTools.Pincers, -50, 1.3f) })
            set.Apart($"creeper-and-{name}", tool, 34, 26, 24, 0, 0, roll, scale);
    }
}
