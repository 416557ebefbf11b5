using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_5.Solving_1;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>Four signs on the centre door that turn, and a plate for a hand. The first answer counts.</summary>
public sealed class SignsBoard : SolvingDesign
{
    /// <summary>Eighths of a turn: a swallow that climbs, a boat upside down, a key, a fish that swims to the left.</summary>
    internal static readonly int[] Answers = [1, 4, 2, 6];

    private static readonly Painting HandPlate = Cutout.Piece("signs-board-hand", 300, 150, p =>
    {
        p.Plate(Paths.Rect(10, 8, 280, 128), ShipLight.Copper.Lit(0.1f), 30, 7);
        p.Sign(Sign.Hand, 150, 72, 96, Makings.Glaze(new(74, 44, 48)));
    });

    public SymbolRotator Board { get; private set; } = null!;

    /// <summary>What the player asks with.</summary>
    public PushButton Check { get; private set; } = null!;

    public override void Join(SolvingManager wrapper)
    {
        base.Join(wrapper);
        wrapper.DecidingButton = Check;
    }

    protected override void Arrange()
    {
        Board = Field.Add<SymbolRotator>();
        (Board.AudioManager, Board.WinSound) = (Audio(HouseSounds.LockNotch), Use(HouseSounds.LockOpens));
        for (var i = 0; i < Answers.Length; i++)
        {
            var x = 630 + (i - 1.5f) * 268;
            var picture = Put($"sign {i}", Turning(i), new(x, 370), takesHits: true);
            picture.IsRound = true;
            var dial = picture.Object.Add<Dial>();
            (dial.StepDegrees, dial.Answer) = (45, Answers[i]);
            Button(Knobs.Turning($"signs-board-back-{i}", 68, Knobs.Claret, isClockwise: false), new(x - 40, 526))
                .Clicked.Calls(dial.TurnBack);
            Button(Knobs.Turning($"signs-board-on-{i}", 68, Knobs.Claret, isClockwise: true), new(x + 40, 526))
                .Clicked.Calls(dial.Turn);
        }
        Check = Button(HandPlate, new(630, 690));
        Check.Clicked.Calls(Board.WinCheck);
    }

    private static Painting Turning(int number) => Cutout.Piece($"signs-board-{number}", 240, 240, p =>
    {
        p.Sculpt(120, 120, (c, _) =>
        {
            using (c.At(0, 0, 0, nod: 90))
            {
                c.Turned(Material.Brass.Lit(0.1f), "M0 0L11.2 0L11 -1.8L9.6 -2.4L9 -1L0 -1Z", 0.4f);
                c.Turned(ShipFittings.SignField, "M0 -0.6L8.8 -0.6L8.8 -1.8L0 -1.8Z", 0.1f);
            }
        });
        ShipFittings.DoorSign(p, number, 120, 120, 150, 0);
    }, brightness: 0.95f);
}
