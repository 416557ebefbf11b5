using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

// Hints: the lantern that the player asks, the marker and the hand that answer.
public sealed partial class LevelFrame
{
    private const float LanternSize = 136;

    public PushButton HintButton { get; private set; } = null!;

    /// <summary>Shines around what is hinted at.</summary>
    public SceneObject Marker { get; private set; } = null!;

    /// <summary>Shows where a thing belongs.</summary>
    public SceneObject Hand { get; private set; } = null!;

    private void Hints()
    {
        HintButton = Canvas("lantern", LevelLayer.Bar).RoundButton(Signs.Lantern, enamel: Colour.Hex("#9A5A22"))
            .At(Side.BottomEnd, 36, 40, LanternSize, LanternSize).PressedBy(Key.H);
        var cost = HintButton.Object.Child("face")!.Surface(Skins.Chip).At(Side.Bottom, 0, -18, 88, 36).Object;
        cost.Thing(Things.Coin).At(Side.Start, 10, 0, 26, 26);
        Hub.MainContainerLevelManager!.HintCountButton.ReduceValueText = cost.Write("0", TextStyles.SmallFigure.Centred()).At(Side.End, 8, 0, 44, 30).Object.Add<Counter>();

        var canvas = Canvas("hint", LevelLayer.Hint);
        canvas.Add<FixedSides>();
        Marker = Put(canvas, Cutout.Of("marker", 200, 200, DrawMarker, brightness: 1));
        Hand = Put(canvas, Cutout.Of("hand", 120, 140, p => p.Put(new Prop("backhand-index-pointing-up") { Turn = -18 }, 60, 130, 112, Footing.Free), brightness: 1));
        var pulse = Marker.Add<Animator>();
        pulse.Entry = "pulse";
        pulse.Clip("pulse", 1.2f).Looping().Scale(Marker, 1.14f, until: 0.6f, ease: Ease.InOutSine).Scale(Marker, 1, until: 1.2f, ease: Ease.InOutSine);
    }

    private SceneObject Put(SceneObject canvas, Painting painting)
    {
        var image = canvas.Put<Image>(painting.Name).Sized(painting.Width, painting.Height);
        (image.Picture, image.TakesHits) = (Use(painting), false);
        image.Object.Hide();
        return image.Object;
    }

    private static void DrawMarker(Painter p)
    {
        p.Glow(100, 100, 98, new(255, 190, 96), 0.5f);
        foreach (var (radius, width, strength) in new[] { (74f, 7f, 1f), (88, 3, 0.6f) })
            using (var ring = Paths.Circle(100, 100, radius))
                p.Line(ring, new SKColor(255, 226, 158).Fade(strength), width);
    }
}
