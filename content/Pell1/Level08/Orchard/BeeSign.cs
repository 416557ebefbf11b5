/*
 * Covers the bee sign on the orchard wall, from its close-up with two nails to its fall into the
 * grass. Sequence 17 takes out the nails in order, its end calls the script, and sequence 18 plays
 * the fall in the room and uncovers what AtFallenSheet has prepared. The BeeSign class paints the
 * close-up, with board and nails as separate parts so that they can move.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void Sign()
    {
        // Comes first because the fall needs all three: the close-up of the grass, the sign lying
        // there and the paper. They are made hidden.
        var (grass, inGrass, paper) = AtFallenSheet();
        var onWall = orchard.Part(OrchardRoom.SignOnWall);
        var sign = ZoomShot(21, orchard.Area("sign", 1290, 440, 164, 136), BeeSign.Ground);
        var pull = StepsIn(17, sign, inOrder: true);
        var board = sign.Framed("board").Part(BeeSign.SignBoard);
        // The pivot lies on the second nail, whose rectangle runs from 870 to 1070 and so has its
        // middle at 970. With the first nail gone the board swings round the one that still holds
        // it, to 16 degrees and back to 12.
        TurnsAbout(board, BeeSign.SignBoard, new(970, 208));
        var nails = new[] { sign.Part(BeeSign.SignNail1), sign.Part(BeeSign.SignNail2) };
        pull.Drop(Pincers, BeeSign.FirstNail).Says(Line(40)).Refuses("Pell_L8_Claw", Hammer).Sounds(GardenSounds.Squeak)
            .Plays(1, clip => clip.Vanish(nails[0], 0, 0.3f).Turn(board, 16, 0.3f, 0.7f, Ease.InQuad)
                .Turn(board, 12, 0.7f));
        // The close-up is hidden with the last nail, as the sign is about to leave the wall.
        var last = pull.Drop(Pincers, BeeSign.SecondNail).Says(Line(41)).Refuses("Pell_L8_Claw", Hammer)
            .Sounds(GardenSounds.Squeak).Hides(sign, nails[1])
            .Plays(1.1f, clip => clip.Vanish(nails[1], 0, 0.3f)
                .Shift(board, 0, -900, 0.3f, ease: Ease.InQuad));
        last.Completed.Calls(script.Bg3PaperSingbelow);
        // Shifts are measured from the painted place. The paper therefore starts 120 to the right
        // and 330 above its spot, drifts to 90 left and 170 above, and lands at 0, 0 after the
        // sign has already changed places with the one in the grass.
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
internal sealed class BeeSign() : OrchardNear(centimetre: 12, above: 0)
{
    public static readonly SKRectI FirstNail = SKRectI.Create(190, 110, 200, 200),
        SecondNail = SKRectI.Create(870, 110, 200, 200);

    /// <summary>
    /// Must stand above the paintings: static initialisers run from top to bottom, and each
    /// painting calls View.
    /// </summary>
    private static readonly BeeSign View = new();
    public static Painting Ground { get; } = View.Background("bee-sign-close-up");
    public static Painting SignBoard { get; } = View.Part("sign-board");
    public static Painting SignNail1 { get; } = View.Part("sign-nail-1");
    public static Painting SignNail2 { get; } = View.Part("sign-nail-2");

    protected override void Build(Set set)
    {
        set.Put(GardenClay.StoneWall(124, 84, new(150, 150, 128), 13, 5), 0, 44, -12);
        set.Shape(c =>
        {
            // The sheet belongs to the background and sits behind the board, so its corner can be
            // seen while the board hangs there.
            using (c.At(19, 27, -5.4f, 0, 0, 7))
            {
                c.Block(Makings.Paper, default, new(19, 22, 0.5f), 0.2f);
                using (c.At(-4, 6.4f, 0.4f, scale: 0.5f))
                    c.Put(OrchardThings.FlowerOf(1));
                using (c.At(4.4f, 6.4f, 0.4f, scale: 0.5f))
                    c.Put(OrchardThings.FlowerOf(2));
            }
        });
        // These names have to match the ones given to View.Part above.
        set.Apart("sign-board", OrchardThings.BeeSign, 0, 27, -2);
        set.Apart("sign-nail-1", OrchardThings.SignNail, -28, -18, 1);
        set.Apart("sign-nail-2", OrchardThings.SignNail, 28, -18, 1);
    }
}
