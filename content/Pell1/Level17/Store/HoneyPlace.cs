/*
 * Runs the honey bowl: a wooden sign stands there with its back turned, and a click turns it
 * round, which uncovers a piece of charcoal and forbids the honey. AtHoney wires that step and
 * keeps the sign in the store in agreement with the one seen close by. HoneyPlace models the scene
 * in Build and lays light over it in Air. The turning is three still pictures of one sign, made by
 * Sign and set on one spot.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    private void AtHoney()
    {
        // The store shows its own small sign in two states. The turned one waits hidden until the
        // step below swaps them, so both views tell the same story.
        var (backFar, frontFar) = (store.Part(StoreRoom.SignBack), store.Part(StoreRoom.SignTurned).Hidden());
        var honey = ZoomShot(27, store.Area("honey bowl", 1013, 828, 277, 154), HoneyPlace.Ground).Stays().Refuses("Pell_L17_Wrong_2");
        var turn = StepsIn(15, honey);
        honey.Area("honey", 420, 420, 330, 220).Says("Pell_L17_Wrong_2");
        honey.Area(HoneyPlace.Bee).Says("Pell_L17_Bee");
        // Covers the same rectangle as the honey area above, so that the honey can answer with
        // Line(31) once the sign has been turned.
        var forbidden = honey.Area("honey, forbidden", 420, 420, 330, 220).Says(Line(31)).Hidden();
        var charcoal = honey.Collectable(Charcoal, HoneyPlace.Charcoal).Hidden();
        var (back, edge, front) = (honey.Part(HoneyPlace.Back).Refuses(Line(30)), honey.Part(HoneyPlace.Edge).Hidden(), honey.Part(HoneyPlace.Front).Hidden());
        honey.Greets(Line(30), of: back);
        // One click drives the rest: back, edge and front follow one another within the first 0.4,
        // the charcoal comes up from 0.7 to 1.2, and the clip ends at 1.6. What is shown here must
        // start hidden, or the answer would lie open before the click.
        turn.Click(back).Sounds(InterfaceSounds.WoodKnock).Plays(1.6f, clip => clip.Frames([back, edge, front], 0, 0.4f).Appear(charcoal, 0.7f, 1.2f)).Hides(backFar).Shows(frontFar, forbidden).Completed.Says(Line(31));
    }
}

/// <summary>Noon falls on a bowl. A small finger was in it, and a ribbon lies where somebody sat down.</summary>
internal sealed class HoneyPlace() : StoreView(1150, 830, centimetre: 11, above: 34, far: 190)
{
    private const float Soil = 16;

    private static readonly HoneyPlace View = new();
    public static Painting Ground { get; } = View.Background("honey-place");
    public static Painting Bee { get; } = View.Detail("sleeping-bee");
    public static Painting Charcoal { get; } = View.Part("charcoal-behind-the-sign");
    public static Painting Back { get; } = View.Part("back-of-the-sign");
    public static Painting Edge { get; } = View.Part("edge-of-the-sign");
    public static Painting Front { get; } = View.Part("dont-taste");

    /// <summary>A board on a foot. On its front a spoon, one red stroke across it, and a day.</summary>
    public static Sculpture Sign(bool isBack) => new(c =>
    {
        // Half a turn brings the back to the viewer. The shift holds until the lambda ends, so
        // foot, post and board turn together.
        using var turned = c.At(0, 0, 0, isBack ? 180 : 0);
        c.Block(StoreClay.Wood.Lit(-0.1f), new(0, -1.5f, 0), new(13, 3, 10), 0.8f);
        c.Rod(StoreClay.Wood, 1.4f, 1.2f, 0, new(0, -2, 0), new(0, -20, 0));
        using var board = c.At(0, -28, 0, roll: -2);
        c.Block(StoreClay.Wood.Lit(0.14f), default, new(30, 21, 1.8f), 0.7f);
        // Battens at z = -1.2, behind the board; the coal drawing sits at z = 1 and the red stroke
        // at 1.4, in front of it. The half turn alone decides which side is seen.
        for (var i = -1; i <= 1; i++)
            c.Block(StoreClay.Wood, new(i * 9, 0, -1.2f), new(3, 18, 1), 0.3f);
        Material coal = new(new(58, 52, 62), Grain.Stone, 0.5f, 0.8f), red = Makings.Glaze(new(206, 62, 52));
        c.Ball(coal, new(-5.4f, -3.4f, 1), new Vector3(3, 3.6f, 0.5f));
        c.Rod(coal, 0.7f, 0.7f, 0, new(-5.2f, -1, 1), new(-4.4f, 8, 1));
        c.Rod(red, 0.9f, 0.8f, 0, new(-11, 6, 1.4f), new(0.6f, -7, 1.4f));
        c.Raise(coal, "9.4.", new(7, 2.6f, 1), 7.4f, 0.5f, Writing.OldHand);
    });

    protected override void Build(Set set)
    {
        Floor(set, Soil, 200, 150);
        set.Shape(c =>
        {
            Material chalk = new(new(228, 216, 196), Grain.Stone);        // the last square of a game
            foreach (var side in AnimalParts.Sides)
            {
                c.Rod(chalk, 0.6f, 0.4f, 0, new(side * 40 - 4, Soil + 0.2f, -24), new(side * 38 - 4, Soil + 0.2f, 27));
                c.Rod(chalk, 0.4f, 0.6f, 0, new(-43, Soil + 0.2f, side * 25 + 2), new(36, Soil + 0.2f, side * 24 + 2));
            }
        });
        set.Put(StoreClay.HoneyBowl, -4, Soil, 4, scale: 1.2f);
        set.Put(new(c => StoreClay.Ribbon(c, 1.05f)), -37, Soil, 18, 14);
        set.Named("sleeping-bee", SleepingBee, 13, Soil, 23, 40);
        set.Apart("charcoal-behind-the-sign", StoreClay.Charcoal, 41, Soil, 16, 24, scale: 0.9f);
        // Same place and scale three times, so the sign seems to turn without moving. At -88 it
        // stands nearly edge on; back and front share -14 and differ only by the half turn in
        // Sign.
        set.Apart("back-of-the-sign", Sign(isBack: true), 33, Soil, -10, -14, scale: 1.15f);
        set.Apart("edge-of-the-sign", Sign(isBack: false), 33, Soil, -10, -88, scale: 1.15f);
        set.Apart("dont-taste", Sign(isBack: false), 33, Soil, -10, -14, scale: 1.15f);
    }

    /// <summary>She has tasted it, too. A petal is her blanket.</summary>
    private static Sculpture SleepingBee { get; } = new(c =>
    {
        Material dark = Makings.Glaze(new(70, 48, 40));
        c.Ball(StoreClay.Gold, new(0, -1.7f, 0), new Vector3(2.9f, 1.8f, 1.9f));
        foreach (var x in new[] { -0.9f, 0.9f })
            c.Ball(dark, new(x, -1.7f, 0), new Vector3(0.45f, 1.92f, 2));
        c.Ball(dark, new(-3, -1.5f, 0.2f), 1.3f);
        c.Ball(new(new(236, 140, 156), Grain.Cloth), new(1.2f, -2.2f, 0.6f), new Vector3(2.9f, 1.7f, 2.4f));
    });

    protected override void Air(Scenery s)
    {
        // Painted in order, so the shaft of light falls over amber and glint. It widens from 230
        // at the top to 700 at the bottom.
        s.InAir(p =>
        {
            // As dark as tea, until the light gets into it.
            using (var amber = Paths.Oval(Paths.Rect(420, 400, 330, 150)))
                p.SoftFill(amber, new SkiaSharp.SKColor(255, 140, 20).Fade(0.34f), 34);
            using (var glint = Paths.Parse("M392 452C420 408 490 386 570 384C500 396 440 416 408 462Z"))
                p.SoftFill(glint, new SkiaSharp.SKColor(255, 240, 206).Fade(0.75f), 3);
            using var shaft = Paths.Polygon(new(470, -20), new(700, -20), new(960, 880), new(260, 880));
            p.SoftFill(shaft, new SkiaSharp.SKColor(255, 228, 176).Fade(0.2f), 40);
        });
        s.Motes(new(330, 20, 900, 620), 50, new(255, 234, 196));
    }
}
