using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void MendOldKey()
    {
        var leather = InnerPanel(2, OldKey, KeyPanel.Ground);
        var mend = StepsIn(35, leather);
        var scale = leather.Part(KeyPanel.Scale).Hidden();
        var teeth = KeyPanel.Teeth.Select(tooth => leather.Part(tooth).Hidden()).ToList();
        var flap = leather.Part(KeyPanel.Flap);
        mend.Click(flap).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Vanish(flap)).ThenNext()
            .Completed.Says(Line(61));
        for (var i = 0; i < 4; i++)
        {
            var tooth = teeth[i];
            var fit = mend.Drop(Tooth, KeyPanel.Notch(i)).Later().Says(i < 3 ? "Pell_L10_TeethMissing" : Line(62))
                .Sounds(HouseSounds.LockNotch).Plays(0.4f, clip => clip.Appear(tooth));
            if (i < 3)
                fit.ThenNext();
            else
                fit.Shows(scale).Started.Calls(script.BG6_SolvingClueViewed);
        }
    }
}

/// <summary>The old key from near. It has burst, and four notches are empty. Behind it lies a scale.</summary>
internal sealed class KeyPanel : ItemPanel
{
    private static readonly KeyPanel View = new();
    public static Painting Ground { get; } = View.Background("key-panel");
    public static Painting Scale { get; } = View.Part("key-panel-scale");
    public static Painting Flap { get; } = View.Part("key-panel-flap");

    /// <summary>How high each tooth is, from the bow to the tip.</summary>
    public static readonly int[] Heights = [3, 1, 5, 2];

    public static IReadOnlyList<Painting> Teeth { get; } = [View.Part("key-panel-tooth-0"), View.Part("key-panel-tooth-1"),
        View.Part("key-panel-tooth-2"), View.Part("key-panel-tooth-3")];

    private const float Shaft = 470, Line = 52;

    public static SKRectI Notch(int number) => SKRectI.Create(500 + number * 160, 190, 150, 330);

    protected override void Arrange(Scenery s)
    {
        var old = Material.Iron.Of(new(168, 128, 92)) with { Gloss = 0.5f };
        s.OnBack(p =>
        {
            p.Form(new SKRect(70, 70, 1190, 790), Material.Leather.Of(new(140, 76, 48)), 60);
            p.Line(Paths.Box(new SKRect(104, 104, 1156, 756), 44), new(232, 186, 120), 6);
            for (var i = 1; i <= 5; i++)
                p.Line(470, Shaft - i * Line, 1130, Shaft - i * Line, new(232, 186, 120, 90), 4);
            foreach (var (x, y) in new[] { (230f, 430f), (230, 560), (150, 495) })
                p.MetalRing(x, y, 74, 40, old);
            p.Form(new SKRect(270, Shaft, 1140, Shaft + 62), old, 14);
            for (var i = 0; i < 4; i++)
                p.Fill(Paths.Rect(Notch(i).MidX - 42, Shaft - 2, 84, 26), Tone.Shade, 5);
        });
        for (var i = 0; i < 4; i++)
        {
            var tooth = i;
            s.Apart($"key-panel-tooth-{i}",
                p => p.Form(Paths.Rect(Notch(tooth).MidX - 40, Shaft - Line * Heights[tooth], 80, Line * Heights[tooth] + 20),
                    Material.Brass.Lit(0.1f), 8, upright: true));
        }
        s.Apart("key-panel-scale", p =>
        {
            for (var i = 1; i <= 5; i++)
            {
                p.Line(462, Shaft - i * Line, 1130, Shaft - i * Line, new(255, 226, 140, 200), 4);
                p.Text($"{i}", 436, Shaft - i * Line + 14, 42, new(255, 226, 140));
            }
            p.Shining(Paths.Box(new SKRect(400, 160, 1140, 460)), 0.8f);
        });
        s.Apart("key-panel-flap", p =>
        {
            p.Form("M60 60L1200 60C1210 300 1180 480 1100 620C900 720 360 720 160 620C80 480 50 300 60 60Z",
                Material.Leather.Of(new(158, 88, 56)), 16, 16);
            p.Swallow(630, 330, 150, new(84, 44, 34), 4);
            p.Ball(630, 640, 40, Material.Brass);
        });
    }
}
