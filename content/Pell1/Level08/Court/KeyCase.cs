/*
 * Builds the key case, first locked and then open. In zoom 18 the white key is dropped on the
 * keyhole, turns there and reveals the opened case in the court. A second area at the same spot
 * leads to the panel with the HookBoard riddle; it starts hidden and is handed to the script. The
 * solved riddle reports to the script as well. The class KeyCase paints the plate and the white
 * key as pieces of their own over a stone wall.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    /// <summary>Once its keyhole has turned, five hooks wait for keys.</summary>
    private ZoomShot AtKeyCase()
    {
        var swung = court.Part(CourtRoom.KeyCaseOpen).Hidden();
        var keyCase = ZoomShot(18, court.Area("key case", 1010, 776, 156, 78).Hidden(), KeyCase.Ground);
        var turn = StepsIn(12, keyCase);
        keyCase.Part(KeyCase.CasePlate);
        var key = keyCase.Part(KeyCase.CaseWhiteKey).Hidden();
        // The key is fully there at 0.3 and turns from 0.4 to 0.8, so it never turns while still
        // fading in. Both script calls hang on Started and don't wait for the movement to end.
        turn.Drop(WhiteKey, KeyCase.Keyhole).Says(Line(31)).Sounds(HouseSounds.LockOpens)
            .Plays(0.9f, clip => clip.Appear(key, until: 0.3f).Turn(key, 90, 0.4f, 0.8f))
            .Shows(swung).Started.Calls(script.Bg2InnerPannelKepDrop).Calls(script.Bg2KeySolvingAfterKeyDrag);
        // Covers the same rectangle as the locked case, which is why it stays hidden at first.
        var open = court.Area("open key case", 1010, 776, 156, 78).Refuses("Pell_L8_OnlyKeys").Hidden();
        var hooks = InnerPanel(8, open, BarPanels.Ground);
        var board = new HookBoard();
        keyHooks = Riddle(1, hooks, board, tips: 0);
        // Has to come after Riddle, because board.Board is null until the board has been arranged.
        board.Board.Refused.Calls(Hub.ShowAlphaText, "Pell_L8_WrongKeys");
        hooks.Opened.Says("Pell_L8_How_Hooks");
        keyHooks.Solved.Calls(script.Bg2SolvingCompleted);
        (script.keySolvingManagerBg2, script.bg2SolvingPanalBtn) = (keyHooks.Manager, open.Object);
        return keyCase;
    }
}

/// <summary>An iron plate with a moon, and in the moon a keyhole.</summary>
internal sealed class KeyCase() : CourtNear(centimetre: 14, above: 80)
{
    /// <summary>
    /// Spans 430 to 830 and 200 to 660, far more than the painted hole, so the key needn't be
    /// dropped exactly.
    /// </summary>
    public static readonly SKRectI Keyhole = SKRectI.Create(430, 200, 400, 460);

    private static readonly KeyCase View = new();
    public static Painting Ground { get; } = View.Background("key-case-close-up");
    public static Painting CasePlate { get; } = View.Part("case-plate");
    public static Painting CaseWhiteKey { get; } = View.Part("case-white-key");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            for (var row = 0; row < 6; row++)
                for (var i = -4; i <= 4; i++)
                    c.Block(Stone.Lit((row * 3 + i * 5 + 40) % 4 * 0.05f - 0.14f),
                        new(i * 17 + row % 2 * 8, 6, row * 14 - 36), new(16.4f, 8, 13.4f), 1.2f);
        });
        set.Apart("case-plate", new(c =>
        {
            var (iron, gilt) = (Material.Iron.Of(new(92, 104, 118)), Brass.Lit(0.06f));
            // Holds to the end of this lambda, so all that follows is laid down with the plate: x
            // and y run across its face, and z rises out of it.
            using var lying = c.At(0, 1, 0, 0, -90);
            // The dark block is 6 larger each way than the one on top, which shows as a border of
            // 3 all round.
            c.Block(iron.Lit(-0.2f), new(0, 0, -0.6f), new(75, 50, 3), 2);
            c.Block(iron, new(0, 0, 0.6f), new(69, 44, 3), 1.6f);
            foreach (var x in new[] { -34f, -17, 0, 17, 34 })
                foreach (var y in new[] { -22.4f, 22.4f })
                    c.Ball(Steel, new(x, y, 1.4f), new Vector3(1.4f, 1.4f, 0.9f));
            // The outline is drawn large and shrunk by 0.145, so its 126 units of width become
            // about 18 on the plate.
            using (c.At(1, 0, 2.2f, scale: 0.145f))
                c.Cut(gilt, "M30 -88C-40 -110 -96 -54 -96 0C-96 54 -40 110 30 88C-18 66 -36 30 -36 0C-36 -30 -18 -66 30 -88Z",
                    18, 6);
            // The index turns each star 17 degrees further than the last, from 0 to 68, so that
            // they don't look stamped.
            foreach (var (i, (x, y, size)) in new[] { (-24f, -13f, 1f), (20, -11, 1.2f), (-25, 13, 0.8f),
                (23, 12, 0.9f), (13, 17, 0.6f) }.Index())
                using (c.At(x, y, 2.2f, 0, 0, i * 17, size))
                    c.Cut(Steel.Lit(0.2f), "M0 -4.4L0.9 -0.9L4.4 0L0.9 0.9L0 4.4L-0.9 0.9L-4.4 0L-0.9 -0.9Z", 1, 0.2f);
            c.Ball(Glaze(new(216, 216, 206)), new(2.2f, 0, 2), new Vector3(4.6f, 5.2f, 1.6f));
            c.Ball(Makings.Dark, new(2.2f, -0.9f, 3.4f), new Vector3(1.2f, 1.2f, 0.6f));
            c.Cut(Makings.Dark, "M1.7 -0.4L2.7 -0.4L3.3 2.9L1.1 2.9Z", 7.6f, 0.1f);
        }), 0, 0, 0);
    }

    protected override void Air(Scenery s) =>
        s.Apart("case-white-key", p => p.Put(new Prop(CourtThings.WhiteKey) { Turn = 90 }, 660, 500, 130, Footing.Lying));
}
