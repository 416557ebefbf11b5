using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void Sign()
    {
        var (grass, inGrass, paper) = AtFallenSheet();
        var onWall = orchard.Part(OrchardRoom.SignOnWall);
        var sign = ZoomShot(21, orchard.Area("sign", 1290, 440, 164, 136), BeeSign.Ground);
        var pull = StepsIn(17, sign, inOrder: true);
        var board = sign.Framed("board").Part(BeeSign.SignBoard);
        TurnsAbout(board, BeeSign.SignBoard, new(970, 208));
        var nails = new[] { sign.Part(BeeSign.SignNail1), sign.Part(BeeSign.SignNail2) };
        pull.Drop(Pincers, BeeSign.FirstNail).Says(Line(40)).Sounds(GardenSounds.Squeak)
            .Plays(1, clip => clip.Vanish(nails[0], 0, 0.3f).Turn(board, 16, 0.3f, 0.7f, Ease.InQuad)
                .Turn(board, 12, 0.7f));
        var last = pull.Drop(Pincers, BeeSign.SecondNail).Says(Line(41)).Sounds(GardenSounds.Squeak).Hides(sign, nails[1])
            .Plays(1.1f, clip => clip.Vanish(nails[1], 0, 0.3f)
                .Shift(board, 0, -900, 0.3f, ease: Ease.InQuad));
        last.Completed.Calls(script.Bg3PaperSingbelow);
        StepsOn(18, orchard.Group("sign falls")).Automatic().Sounds(InterfaceSounds.WoodKnock).Hides(onWall)
            .Shows(grass, inGrass, paper)
            .Plays(1.8f, clip => clip.Shift(onWall, 0, -320, 0, 0.5f, Ease.InQuad)
                .Vanish(onWall, 0.4f, 0.6f).Appear(inGrass, 0.4f, 0.6f)
                .Shift(paper, 120, 330, until: 0).Appear(paper, 0, 0.2f)
                .Shift(paper, -90, 170, 0.2f, 0.9f, Ease.InOutSine)
                .Shift(paper, 0, 0, 0.9f, ease: Ease.InOutSine))
            .Completed.Says("Pell_L8_Paper");
    }
}

/// <summary>A painted bee, two rusty nails, and a corner of paper behind it.</summary>
internal sealed class BeeSign() : CloseUp(GardenLight.Orchard)
{
    public static readonly SKRectI FirstNail = SKRectI.Create(190, 110, 200, 200),
        SecondNail = SKRectI.Create(870, 110, 200, 200);

    private static readonly BeeSign View = new();
    public static Painting Ground { get; } = View.Background("bee-sign-close-up");
    public static Painting SignBoard { get; } = View.Part("sign-board");
    public static Painting SignNail1 { get; } = View.Part("sign-nail-1");
    public static Painting SignNail2 { get; } = View.Part("sign-nail-2");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            using var wall = Paths.Box(Whole);
            p.Cliff(wall, new(150, 152, 128), 84);
            p.FernAt(1210, 820, 230, Fern, 9);
        });
        s.Apart("sign-board", p =>
        {
            p.Put(new Prop(OrchardThings.Sheet) { Turn = 5 }, 860, 830, 300, Footing.Hanging);
            var board = new SKRect(160, 130, 1100, 740);
            p.Shadow(board, 24, 0.7f, 20);
            p.Planks(board, Ash.Lit(0.1f), 154);
            p.Raise(board, 10);
            OrchardThings.Bee(p, 640, 480, 460, -10);
        });
        s.Apart("sign-nail-1", p => Nail(p, 290));
        s.Apart("sign-nail-2", p => Nail(p, 970));
    }

    private static void Nail(Painter p, float x)
    {
        using var rust = Paths.Oval(Paths.Rect(x - 26, 200, 52, 130));
        p.SoftFill(rust, new SKColor(150, 76, 44).Fade(0.5f), 12);
        p.Ball(x, 208, 34, Rust.Lit(0.1f));
        p.Raise(Paths.Circle(x, 208, 34), 6);
    }
}
