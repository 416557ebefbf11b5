/*
 * Runs the assembly of the desk bell and paints its panel. TheBell lays out five steps in fixed
 * order: pull the cork, add spring, clapper and dome, then press the button. The parts are in the
 * panel from the start but hidden, and each drop lets its own appear. BellPanel paints them all
 * from one viewpoint and one foot, so they fit without further placing.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    /// <summary>The last machine that she puts together, with all her art.</summary>
    private void TheBell()
    {
        // Three items make three pairs, and each pair is turned down with a line, since the parts
        // go on the foot and not on one another.
        foreach (var (one, other) in new[] { (Spring, Clapper), (Spring, Dome), (Clapper, Dome) })
            NotTogether(one, other, "Pell_L12_BellLacksFoot");
        var bell = InnerPanel(5, Bell, BellPanel.Ground);
        var build = StepsIn(32, bell, inOrder: true);
        var (spring, clapper, dome) = (bell.Part(BellPanel.SpringOnTheFoot).Hidden(),
            bell.Part(BellPanel.ClapperOnTheFoot).Hidden(), bell.Part(BellPanel.DomeOnTheFoot).Hidden());
        // The button also answers on the dome's area, which gives a small thing a larger target.
        // It stays hidden until the dome is on.
        var button = bell.Part(BellPanel.ButtonOfTheBell).AlsoTouchedAt(BellPanel.DomeOnTheFoot.Area).Hidden();
        // ToList is needed: Select is lazy, and a second pass over it would add three more rings
        // to the panel.
        var rings = new[] { 0, 1, 2 }.Select(_ => bell.Part(BellPanel.RingOfSound).Hidden()).ToList();
        var cork = bell.Part(BellPanel.CorkOnTheFoot);
        // One generous area serves all three drops; the order of the steps decides which item
        // fits.
        var foot = SKRectI.Create(230, 180, 800, 620);
        build.Click(cork).Sounds(InterfaceSounds.WoodKnock)
            .Plays(0.6f, clip => clip.Shift(cork, 0, 200).Vanish(cork, 0.2f));
        build.Drop(Spring, foot).Says("Pell_L12_Bell_0").Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(spring));
        build.Drop(Clapper, foot).Says("Pell_L12_Bell_1").Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(clapper));
        // The dome is there at 0.4 and the button appears after it. BellIsWhole hangs on the start
        // of the step, so it does not wait for the clip.
        build.Drop(Dome, foot).Says("Pell_L12_Bell_2").Sounds(HouseSounds.GlassClink)
            .Plays(0.7f, clip => clip.Appear(dome, until: 0.4f).Appear(button, 0.4f))
            .Started.Calls(script.BellIsWhole).Says("Pell_L12_RingHere");
        build.Click(button).Sounds(LibrarySounds.DeskBell).Plays(3, clip =>
        {
            // The targets are offsets from rest, so 0, 0 brings the button back up.
            clip.Shift(button, 0, -26, until: 0.08f).Shift(button, 0, 0, 0.08f, 0.3f);
            foreach (var (i, ring) in rings.Index())
                clip.Show(ring).Fade(ring, 0, until: 0).Scale(ring, 0.3f, until: 0)
                    .Fade(ring, 0.9f, 0.05f + i * 0.5f, 0.15f + i * 0.5f)
                    .Scale(ring, 1.7f, 0.05f + i * 0.5f, 1.6f + i * 0.5f)
                    .Fade(ring, 0, 0.8f + i * 0.5f, 1.6f + i * 0.5f);
        }).ThenClosesPanel().Started.Calls(script.ShowTaskFourCompleted).Calls(script.Removefinalmachineinner);
    }
}

/// <summary>The last machine. It is a desk bell.</summary>
internal sealed class BellPanel : ItemPanel
{
    private const float X = 630, Foot = 700, Centimetre = 27;

    /// <summary>
    /// Must come before the paintings, whose initialisers use it in textual order.
    /// </summary>
    private static readonly BellPanel View = new();
    public static Painting Ground { get; } = View.Background("bell-panel");
    public static Painting SpringOnTheFoot { get; } = View.Part("spring-on-the-foot");
    public static Painting ClapperOnTheFoot { get; } = View.Part("clapper-on-the-foot");
    public static Painting DomeOnTheFoot { get; } = View.Part("dome-on-the-foot");
    public static Painting ButtonOfTheBell { get; } = View.Part("button-of-the-bell");
    public static Painting RingOfSound { get; } = View.Part("ring-of-sound");
    public static Painting CorkOnTheFoot { get; } = View.Part("cork-on-the-foot");

    protected override void Table(Painter p) => LibraryGrounds.Bench(p);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => Put(p, LibraryFinds.FootInPlace, Footing.Standing));
        s.Apart("spring-on-the-foot", p => Put(p, LibraryFinds.SpringInPlace));
        s.Apart("clapper-on-the-foot", p => Put(p, LibraryFinds.ClapperInTheSpring));
        s.Apart("dome-on-the-foot", p => Put(p, LibraryFinds.DomeInPlace));
        s.Apart("button-of-the-bell", p => Put(p, LibraryFinds.ButtonInPlace));
        s.Apart("ring-of-sound", p =>
        {
            // 600 wide and 600 high, so the oval is a circle around (630, 420), and it scales
            // evenly.
            using var ring = Paths.Oval(new SKRect(X - 300, 120, X + 300, 720));
            p.Line(ring, new SKColor(255, 236, 180), 9);
            p.SoftLine(ring, new SKColor(255, 214, 130).Fade(0.6f), 34, 12);
            p.Shining(ring);
        });
        s.Apart("cork-on-the-foot", p => Put(p, LibraryFinds.CorkInPlace));
    }

    /// <summary>
    /// The shared view, position and scale keep the parts in register; a change for one alone would
    /// pull the bell apart.
    /// </summary>
    private static void Put(Painter p, Sculpture part, Footing footing = Footing.Free) =>
        p.PutAt(part.Seen(0, 14), X, Foot, Centimetre, footing);
}
