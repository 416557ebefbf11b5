/*
 * Lets the player empty a test tube of jam and take it clean. InJamTube waits for a click on the
 * jam tube, shakes and fades it and shows the clean one, while JamTubePanel paints both as parts
 * of their own over the bench.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void InJamTube()
    {
        var tube = Container(8, JamTube, JamTubePanel.Ground);
        var eat = StepsIn(8, tube);
        // The jam tube's area counts as well, since the two tubes differ in size and angle.
        var clean = Empties(JamTube, tube.Collectable(CleanTube, JamTubePanel.Clean).AlsoTouchedAt(JamTubePanel.Jam.Area).Hidden());
        var jam = tube.Part(JamTubePanel.Jam);
        // The two turns of 14 cancel out. The clean tube comes at 0.6, while the jam fades until
        // 0.8, so the spot is never empty.
        eat.Click(jam).Says("Pell_L13_FullOfJam").Sounds(HouseSounds.GlassClink).Plays(0.9f, clip => clip.Spin(jam, 14, 0, 0.2f).Spin(jam, -14, 0.2f, 0.5f).Vanish(jam, 0.5f, 0.8f).Show(clean, 0.6f)).Started.Says(Line(51));
    }
}

/// <summary>Breakfast, in the only thing that was clean.</summary>
internal sealed class JamTubePanel : BenchPanel
{
    /// <summary>
    /// Has to be set before the paintings below, which ask it for their pictures.
    /// </summary>
    private static readonly JamTubePanel View = new();
    public static Painting Ground { get; } = View.Background("jam-tube-panel");
    public static Painting Clean { get; } = View.Part("clean-tube-on-velvet");
    public static Painting Jam { get; } = View.Part("jam-tube-on-velvet");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Put(Finds.Butter.Seen(-14, 56), 270, 770, 210, Footing.Lying);
            p.Put(new Prop(Finds.Croissant.Seen(0, 62)) { Tint = new(240, 204, 168) }, 980, 780, 230, Footing.Lying);
        });
        s.Apart("clean-tube-on-velvet", p => p.Put(new Prop(LabGlass.CleanTube) { Turn = 12 }, 630, 790, 640, Footing.Lying));
        s.Apart("jam-tube-on-velvet", p => p.Put(new Prop(LabGlass.JamTube) { Turn = 8 }, 630, 800, 720, Footing.Lying));
    }
}
