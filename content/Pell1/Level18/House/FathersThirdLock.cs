/*
 * Sets up the third lock, at the gate, from the lantern to the open door. AtGate makes close-ups
 * of the poster and the gate, then a chain of two steps: the lantern goes on its hook and brings
 * out the keypad, and later the scratched words appear and the gate opens. The three views at the
 * end render the backgrounds and the hanging lantern for those close-ups.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Orvel_Kestrin;
using BrindleCove.Game.Interface;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    /// <summary>
    /// Empty until AtGate has run, so nothing may use it before that.
    /// </summary>
    private Solving lanterns = null!;

    /// <summary>A row of animals walks home, and each carries a lantern. The poster shows them on their way out.</summary>
    private void AtGate(Place night, Thing shut, Thing open)
    {
        night.Collectable(Lantern, PalmHouse.Lantern);
        var poster = ZoomShot(35, night.Area(PalmHouse.Poster), PosterView.Ground);
        var gate = ZoomShot(36, night.Area("plate of the gate", 1335, 606, 130, 100), PlateView.Ground);
        gate.Refuses(Line(63), Blanket);
        var turn = StepsIn(38, gate);
        var hook = gate.Area("hook", 100, 50, 1060, 700).Says(Line(47));
        var hangs = gate.Part(PlateView.Lantern).Hidden();
        lanterns = Lock(4, gate, new LanternKeypad(), tips: 8, script.AfterColorsolvingcompleted).Recalls("Pell_L18_Recalls_Poster");
        lanterns.Hidden();
        gate.Greets(Line(48), of: lanterns).Greets("Pell_L18_Third");
        // The hanging lantern is there only for this clip. It fades in within 0.3 seconds, and
        // afterwards it goes together with the hook, and the keypad takes their place.
        turn.Drop(Lantern, hook).Says(Line(47)).Sounds(HouseSounds.LockNotch).Plays(1.2f, clip => clip.Appear(hangs, 0, 0.3f)).Hides(hangs, hook).Shows(lanterns).Completed.Says(Line(48));
        var below = gate.Group("scratched below").Hidden();
        below.Part(ScratchesView.Ground);
        Thing[] words = [Scratched(below, "Pell_L18_Scratch_0", 190), Scratched(below, "Pell_L18_Scratch_1", 340)];
        // One clip of 9.5 seconds: the lower edge fades in from 0.7 to 1.5, the first line from 2
        // to 3.2 with the hum, the second from 4.6 to 5.8, and the door sounds at 9. Only then are
        // the shut gate and its close-ups exchanged for the open one, so a longer text needs later
        // times here.
        turn.Automatic().Sounds(HouseSounds.LockOpens).Plays(9.5f, clip => clip.Appear(below, 0.7f, 1.5f).Appear(words[0], 2, 3.2f).At(2, Sound(NightSounds.Hum).Play)
            .Appear(words[1], 4.6f, 5.8f).At(9, Sound(HouseSounds.DoorOpen).Play)).Hides(lanterns, gate, poster, shut).Shows(open).ThenCloses().Completed.Says(Line(49));
    }

    /// <summary>Into brass, with a nail, by somebody who had little time: a dark line, and light on its edge.</summary>
    private static Thing Scratched(Place plate, string text, int y)
    {
        var line = plate.Spot(text, 405, y, 760, 130);
        // The light copy is written first, 2.5 to the side and down, and the dark one over it, so
        // only a bright edge is left to see. In the other order the light would cover the scratch.
        // Both copies get the same key and therefore the same words.
        foreach (var (off, colour) in new[] { (2.5f, new Colour(1, 0.86f, 0.56f, 0.7f)), (0, new Colour(0.2f, 0.1f, 0.08f)) })
            line.Object.Write("", TextStyles.OldHand.At(78).Centred().Shrinking(0.6f), colour).At(Side.Middle, off, off, 740, 130).Object.Add<LocalizeText>().LocalizationKey = text;
        return line;
    }
}

internal sealed class PosterView() : HouseView(1639, 570, centimetre: 15.4f, above: 2, far: 170)
{
    /// <summary>
    /// Has to stay above Ground, which uses it: static members are set in the order of the text.
    /// The same goes for the two views below.
    /// </summary>
    private static readonly PosterView View = new();
    public static new Painting Ground { get; } = View.Background("lantern-walk-view");

    protected override void Build(Set set)
    {
        set.Wall(HouseClay.PlumWood.Lit(0.12f), 0, 50, -4, 130, 100);
        set.Put(NightClay.Poster, 0, 0, 0);
    }
}

internal sealed class PlateView() : HouseView(1415, 600, centimetre: 14, above: 3, far: 170)
{
    private static readonly PlateView View = new();
    public static new Painting Ground { get; } = View.Background("plate-of-the-gate-view");
    public static Painting Lantern { get; } = View.Part("lantern-on-its-hook");

    protected override void Build(Set set)
    {
        // The gate is measured from its foot and up is negative, so moving it down by PlateHeight
        // brings the plate to the middle of the view.
        set.Put(NightClay.Gate, 0, HouseClay.PlateHeight, -10);
        set.Apart("lantern-on-its-hook", HouseFinds.Lantern, 0, 5.6f, 1.4f, scale: 1.2f);
    }
}

/// <summary>The lower edge of the plate, by the light of the small lantern. No visitor bends down so far.</summary>
internal sealed class ScratchesView() : HouseView(1415, 640, centimetre: 30, above: 2, far: 110)
{
    private static readonly ScratchesView View = new();
    public static new Painting Ground { get; } = View.Background("scratched-below");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            for (var i = -1; i <= 1; i++)
                c.Rod(HouseClay.Ivory, 3, 3, 0, new(i * 15, -20, -8), new(i * 15, 20, -8));
            c.Block(Brass, new(0, -3, -2), new(39, 23, 3), 1.4f);
            c.Block(Brass.Lit(0.1f), new(0, -3, -1), new(36, 20, 2.4f), 0.9f);
            foreach (var x in new[] { -16.4f, 16.4f })
                c.Ball(Brass.Lit(0.2f), new(x, 5.4f, 0.3f), 0.7f);
            using (c.At(14.4f, 3.4f, 0.3f, scale: 0.03f))
                c.Cut(Makings.Dark, Engraving.SwallowOutline, 8, 1);
            // The hook ends at x -12.6 and z 3, and the lantern below hangs at the same two
            // numbers. Move them together.
            c.Bend(Steel, 0.4f, 0.3f, 0, new(-12.6f, -10, 0), new(-12.6f, -10.4f, 2.4f), new(-12.6f, -8.6f, 3));
        });
        set.Put(HouseFinds.Lantern, -12.6f, 2.6f, 3, scale: 1.05f);
    }
}
