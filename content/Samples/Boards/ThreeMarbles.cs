/*
 * Builds a wheel with three marbles, each of which must leave through its groove into the matching
 * cup. The Marble table feeds the painted cups, the wheel picture and the pieces, so its angles
 * hold the puzzle together. The cups are nodes fixed on the board, while seats and exits are
 * children of the wheel. The buttons on both sides turn the same dial.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Samples.Boards;

/// <summary>Marbles on a wheel: each wants into the cup with its colour and sign.</summary>
public sealed class ThreeMarbles : PuzzleDesign
{
    private const float Radius = 262, CupRadius = 325;

    private static readonly SKPoint Middle = new(630, 430);

    /// <summary>Angles clockwise from the top: where the marble sits, where its groove ends, where its cup stands.</summary>
    private static readonly (string Sign, SKColor Glass, float Seat, float Exit, float Cup)[] Marble =
        [("sun", new(214, 62, 48), 0, 180, 240), ("oak-leaf", new(64, 150, 84), 120, 240, 0), ("drop", new(58, 108, 206), 240, 60, 300)];

    private static readonly Painting Plate = BoardPlate.Of("three-marbles-plate", Mood.Lamplight, p =>
    {
        using var plate = Paths.Circle(Middle.X, Middle.Y, 404);
        p.Shadow(plate, 10, 0.8f);
        p.Shape(plate, Material.Mahogany);
        p.Raise(plate, 8);
        using var pit = Paths.Circle(Middle.X, Middle.Y, Radius + 8);
        p.Fill(pit, Tone.Shade);
        foreach (var (sign, glass, _, _, cup) in Marble)
            p.Cup(Marbles.At(Middle, CupRadius, cup), glass, sign);
    });

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<MarbleWheel>();
        (board.Marker, board.AudioManager, board.WinSound) = ("Marbles home", Audio(HouseSounds.LockNotch, InterfaceSounds.WoodKnock), Use(InterfaceSounds.Hint));
        var picture = Put("wheel", Marbles.Wheel("three-marbles-wheel", Radius, [.. Marble.Select(marble => (marble.Seat, marble.Exit, marble.Glass))]), Middle, takesHits: true);
        picture.IsRound = true;
        // The dial is needed before the buttons and the marbles, which refer to it. StandsAnywhere
        // leaves its final position out of the answer.
        var wheel = picture.Object.Add<Dial>();
        (wheel.StepDegrees, wheel.StandsAnywhere) = (60, true);
        Button(Knobs.Turning("three-marbles-left", 84, Knobs.Claret, isClockwise: false), new(130, 430)).Clicked.Calls(wheel.TurnBack);
        Button(Knobs.Turning("three-marbles-right", 84, Knobs.Claret, isClockwise: true), new(1130, 430)).Clicked.Calls(wheel.Turn);
        for (var i = 0; i < Marble.Length; i++)
        {
            var (sign, glass, seat, exit, cup) = Marble[i];
            Node($"cup {sign}", Marbles.At(Middle, CupRadius, cup));
            var marble = Put(sign, Marbles.Marble($"three-marbles-{sign}", glass, sign), Middle, takesHits: true);
            marble.IsRound = true;
            // Answer is i because the loop adds one cup node per marble, in table order. Another
            // node added before the loop would shift these numbers.
            var piece = marble.Object.Add<Marble>();
            (piece.Answer, piece.Seat, piece.Exit) = (i, OnWheel($"seat {sign}", Radius * Marbles.SeatShare, seat), OnWheel($"exit {sign}", Radius, exit));
        }

        // Makes a spot that turns along with the wheel. The angle is the one at the wheel's first
        // position.
        SceneObject OnWheel(string name, float radius, float angle)
        {
            var spot = wheel.Object.AddChild(name);
            spot.AddBox();
            spot.LocalPosition = Local(Marbles.At(Middle, radius, angle));
            return spot;
        }
    }
}
