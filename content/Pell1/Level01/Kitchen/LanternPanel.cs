/*
 * Wires and paints the panel of the dead lantern, where dropping in the battery brings out the
 * lamp. Lantern lays the states over each other, with the dead lantern showing and the battery and
 * lamp hidden, and the battery step moves from one to the next. LanternPanel paints those states
 * from the same middle, foot and height, so that they cover each other exactly when they change
 * places.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void Lantern()
    {
        var panel = Container(0, DeadLantern, LanternPanel.Ground);
        panel.Area("egg", 120, 500, 100, 184).Says("Pell_L1_Egg");
        panel.Area("cocoa", 1000, 460, 176, 206).Says("Pell_L1_Cocoa");
        var battery = StepsIn(2, panel).Drop(Battery, LanternPanel.Dead).Says("Pell_L1_Inter_54").Sounds(HouseSounds.LockNotch);
        var dead = panel.Part(LanternPanel.Dead);
        var inHatch = panel.Part(LanternPanel.Battery).Hidden();
        var lamp = Empties(DeadLantern, panel.Collectable(Lamp, LanternPanel.Lamp).Hidden());
        // The battery is in its hatch by 0.25 s, and the lamp fades in from 0.5 s together with
        // its sound. Then the dead lantern and the loose battery go, as the lamp's picture
        // replaces both.
        battery
            .Plays(1.1f, clip => clip.Appear(inHatch, until: 0.25f).Appear(lamp, 0.5f).At(0.5f, Sound(HouseSounds.LampOn).Play))
            .Hides(dead, inHatch);
    }
}

/// <summary>The lantern. Its battery is missing.</summary>
internal sealed class LanternPanel : ItemPanel
{
    /// <summary>
    /// Scale turns the lantern's own units into panel units: 640 / 262 is about 2.44. Tall is a
    /// float, so the division keeps its fraction.
    /// </summary>
    private const float Middle = 630, Foot = 756, Tall = 640, Scale = Tall / 262;

    private static readonly LanternPanel View = new();
    public static Painting Ground { get; } = View.Background("lantern-panel");
    /// <summary>The dead lantern with its battery hatch open.</summary>
    public static Painting Dead { get; } = View.Part("lantern-panel-dead");
    /// <summary>The battery in the hatch.</summary>
    public static Painting Battery { get; } = View.Part("lantern-panel-battery");
    /// <summary>The lamp, alight.</summary>
    public static Painting Lamp { get; } = View.Part("lantern-panel-lamp");

    protected override void Table(Painter p) => TableTops.Kitchen(p);

    protected override void Arrange(Scenery s)
    {
        s.Apart("lantern-panel-dead", p => p.Put(Items.DeadLantern, Middle, Foot, Tall));
        s.Apart("lantern-panel-battery", p =>
        {
            var hatch = Lanterns.Hatch;
            // The hatch is measured from the lantern's foot, hence Foot plus a scaled offset. The
            // battery is 44 units tall and its foot goes 22, half of that, below the hatch's
            // middle.
            p.Put(Items.Battery with { Turn = 90 }, Middle, Foot + (hatch.MidY + 22) * Scale, 44 * Scale, Footing.Free);
        });
        s.Apart("lantern-panel-lamp", p =>
        {
            p.Put(Items.Lamp, Middle, Foot, Tall);
            // The globe reaches from 192 to 90 units above the foot, so its middle is at 141, and
            // the glow below sits at 142. Change them together.
            using (var globe = Paths.Oval(SKRect.Create(Middle - 44 * Scale, Foot - 192 * Scale, 88 * Scale, 102 * Scale)))
                p.Shining(globe, 0.8f);
            p.Later(q => q.Glow(Middle, Foot - 142 * Scale, 250, new(255, 190, 96), 0.6f));
        });
    }
}
