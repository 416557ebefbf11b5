/*
 * Draws the card machine's board and wires it to a Main component, which gets the arm, the lamps
 * and the buttons from Arrange. The painted glasses and the lights laid over them are both placed
 * by Lamp, so they stay in line when Middle or Ring changes. A click on a button goes straight to
 * one of Main's rotation methods, and the shades for pushed-in buttons are handed over in the same
 * order as the buttons are made.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_3;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The card machine from near: one arm, eight lamps, three buttons that turn it by different parts of a round.</summary>
public sealed class MachineBoard : PuzzleDesign
{
    /// <summary>
    /// Distance of the lamps from Middle. With rims of 54 they reach 316, inside the field's radius
    /// of 336.
    /// </summary>
    private const float Ring = 262;

    private static readonly SKPoint Middle = new(500, 430);

    private static readonly Painting Face = BoardPlate.Of("machine-board-face", QuayLight.Records, p => p.Sculpt((c, plan) =>
    {
        c.Reach = 8;
        var (plum, field) = (Makings.Glaze(new(196, 116, 172)) with { Gloss = 0.25f }, Makings.Glaze(new(104, 96, 178)) with { Gloss = 0.2f });
        plan.Slab(c, plum, new SKRect(-20, -20, 1280, 880), -2, 1, 0.4f);
        plan.Screws(c, new SKRect(0, 0, 1260, 860), 46, 13, 1.2f);
        plan.Disc(c, ClayPlates.Gold, Middle.X, Middle.Y, 376, 0, 5, 0.9f);
        plan.Disc(c, field, Middle.X, Middle.Y, 336, 1.6f, 12, 0.5f, cut: true);
        c.Ring(field.Lit(0.2f), plan.At(Middle.X, Middle.Y, 1.6f), 19.4f, 0.4f);
        // Forty marks at 9 degrees make one round. Each fifth is gold and runs inward, from 16.6
        // to 11, and these fall at steps of 45 degrees, in line with the eight lamps. The others
        // run outward to 18.4.
        for (var i = 0; i < 40; i++)
            using (plan.From(c, Middle.X, Middle.Y, 1.6f, roll: i * 9))
                c.Rod(i % 5 == 0 ? ClayPlates.Gold : field.Lit(0.24f), 0.3f, 0.3f, 0, new(0, -16.6f, 0), new(0, i % 5 == 0 ? -11 : -18.4f, 0));
        foreach (var (x, y) in new[] { (0f, 0f), (0, 860), (1260, 0), (1260, 860) })
            foreach (var radius in new[] { 9f, 12 })
                c.Ring(radius > 9 ? ClayPlates.Gold : plum.Lit(0.2f), plan.At(x, y, 1), radius, 0.6f);
        for (var i = 0; i < 8; i++)
        {
            plan.Disc(c, ClayPlates.Gold, Lamp(i).X, Lamp(i).Y, 54, 1, 3, 0.5f);
            c.Ball(Makings.Glass(new(166, 116, 92)), plan.At(Lamp(i).X, Lamp(i).Y, 2.8f), new System.Numerics.Vector3(3.9f, 3.9f, 2.2f));
        }
        plan.Slab(c, Makings.Glaze(new(244, 196, 104)) with { Gloss = 0.25f }, new SKRect(926, 84, 1154, 776), 0.6f, 2.8f, 1);
    }));

    /// <summary>
    /// The hub lies at 60, 220, the exact middle of the sheet, though the arm fills only the upper
    /// half. Trimming the empty lower half would move the hub off the middle.
    /// </summary>
    private static readonly Painting Arm = Cutout.Piece("machine-board-arm", 120, 440, p =>
    {
        using (var arm = Paths.Parse("M42 220L50 60L60 26L70 60L78 220Z"))
            p.Shadow(arm, 8, 0.6f);
        p.Sculpt(60, 220, (c, _) =>
        {
            c.Cut(Makings.White.Lit(0.1f), "M-1.7 0L-0.8 -15.6L0 -19L0.8 -15.6L1.7 0Z", 1.6f, 0.4f);
            c.Cut(Makings.Glaze(new(226, 64, 50)), "M-1.4 -14L0 -19.2L1.4 -14Z", 2.2f, 0.4f);
            c.Ball(ClayPlates.Gold, default, new System.Numerics.Vector3(4.2f, 4.2f, 2));
            c.Ball(Makings.Glaze(new(226, 64, 50)), new(0, 0, 1.7f), new System.Numerics.Vector3(1.6f, 1.6f, 1));
        });
    });

    private static readonly Painting Burning = Cutout.Piece("machine-board-lamp", 200, 200, p =>
    {
        p.Ball(100, 100, 40, new(new(255, 206, 110), Grain.None));
        p.Shining(Paths.Circle(100, 100, 42));
        p.Later(q => q.Glow(100, 100, 98, new(255, 190, 96), 0.9f));
    }, brightness: 1);

    /// <summary>A button that is in lies in the shade of its rim.</summary>
    private static readonly Painting PushedIn = Cutout.Piece("machine-board-pushed-in", 190, 190, p =>
    {
        using var ring = Paths.Circle(95, 95, 72);
        p.Fill(ring, new SKColor(24, 14, 34).Fade(0.62f));
        p.Hollow(ring, 30);
    }, brightness: 1);

    public Main Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Face);
        var board = Board = Field.Add<Main>();
        (board.AudioManager, board.WinSound) = (Audio(HouseSounds.GearTurns), Use(HouseSounds.ShipBell));
        // Points are added in Lamp's order: index 0 is the top, 2 the right, 4 the bottom, 6 the
        // left.
        for (var i = 0; i < 8; i++)
        {
            var lamp = Spot($"lamp {i}", Lamp(i)).Add<Child>();
            lamp.specificObjectToToggle = Unlit("light", Burning, new(50, 50), lamp.Object);
            board.points.Add(lamp);
        }
        board.objectToRotate = Put("arm", Arm, Middle).Object.Add<TurningArm>();
        board.objectToRotate.Home = 0;
        // The number beside each name only draws the sign on the button; the movement comes from
        // the method bound to it, so changing one does not change the other.
        foreach (var (name, turn, y, press) in new (string, float, float, Action)[]
        {
            ("half", 0.5f, 200, board.RotateObjectAnticlockwise), ("quarter", 0.25f, 430, board.RotateObjectClockwise),
            ("three-eighths", 0.375f, 660, board.RotateObjectClockwise1),
        })
        {
            var button = Button(Cutout.Piece($"machine-board-{name}", 190, 190,
                p => p.Put(QuayThings.TurnButton(turn), 95, 181, 172, Footing.Lying), brightness: 1),
                new(1040, y));
            button.Clicked.Calls(press);
            board.PushedIn.Add(Unlit("is in", PushedIn, new(95, 95), button.Object));
        }
    }

    /// <summary>
    /// Counts eighths of a round clockwise from the top, as y grows downward and the cosine is
    /// subtracted. Lamp 0 is at 500, 168, lamp 1 near 685, 245 and lamp 2 at 762, 430.
    /// </summary>
    private static SKPoint Lamp(int number)
    {
        var (sin, cos) = MathF.SinCos(number * MathF.PI / 4);
        return new(Middle.X + sin * Ring, Middle.Y - cos * Ring);
    }
}
