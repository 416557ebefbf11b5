using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_8;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>The rim of a basket with twelve notches like a clock, and six sticks.</summary>
public sealed class BasketBoard : SolvingDesign
{
    private const int Length = 250, Sticks = 6;

    private static readonly SKPoint Middle = new(760, 430);

    internal static readonly Painting Plate = BoardPlate.Of("basket-board-plate", GardenLight.Waterfall, p =>
    {
        using (var tray = Paths.Box(new SKRect(36, 90, 336, 770), 30))
        {
            p.Form(tray, new(new(196, 190, 170), Grain.Cloth), 6, 8);
            p.Hollow(tray, 24);
        }
        using (var cloth = Paths.Circle(Middle.X, Middle.Y, 400))
            p.Form(cloth, new(new(70, 116, 116), Grain.Cloth), 8, 12);
        using (var rim = Paths.Circle(Middle.X, Middle.Y, 350))
        {
            p.Line(rim, new(74, 56, 46), 48);
            p.Line(rim, new(150, 120, 74), 38);
            using (p.At(-4, -6))
                p.Line(rim, new SKColor(214, 184, 124).Fade(0.7f), 9);
        }
        for (var hour = 1; hour <= 12; hour++)
        {
            var notch = On(hour, 350);
            p.Ball(notch.X, notch.Y, hour % 3 == 0 ? 25 : 19, Material.Brass);
            p.Fill(Paths.Circle(notch.X, notch.Y, 11), Tone.Shade);
            if (hour % 3 == 0)
                p.Text($"{hour}", On(hour, 394).X, On(hour, 394).Y + 12, 36, new(250, 240, 210));
        }
        p.Ball(Middle.X, Middle.Y, 62, new(new(150, 120, 74), Grain.Wood));
        p.MetalRing(Middle.X, Middle.Y, 62, 44, Material.Brass);
    });

    private static readonly Painting Stick = Cutout.Of("basket-board-stick", 60, Length, p =>
    {
        using var place = p.At(28, Length - 10);
        WaterfallThings.Stick(p, 30, Length - 24);
    }, brightness: 0.95f);

    private static readonly Painting Glow = Cutout.Of("basket-board-glow", 90, Length + 20, p =>
    {
        using var edge = Paths.Box(new SKRect(18, 16, 72, Length + 4), 22);
        p.Line(edge, new(255, 226, 140), 7);
        p.Shining(edge);
    }, brightness: 1);

    public WeavingFrame Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<WeavingFrame>();
        Board.Marker = "Bg4BambooSolvingCompleted";
        Board.AudioManager = Audio(InterfaceSounds.WoodKnock, InterfaceSounds.SmallClick);
        Board.WinSound = Use(HouseSounds.LockNotch);
        Board.FirstNotch = Sticks;
        Board.Reach = 130;
        for (var i = 0; i < Sticks; i++)
        {
            Touchable($"rest {i}", Rest(i), 78, Length).Add<Slot>();
            Board.Angles.Add(0);
        }
        for (var hour = 1; hour <= 12; hour++)
        {
            var place = Touchable($"hour {hour}", On(hour, 262), 100, 100);
            place.Add<Slot>();
            Grip(place,
                SKRectI.Round(Paths.Rect(On(hour, 350).X - On(hour, 262).X, On(hour, 350).Y - On(hour, 262).Y, 100, 100)));
            Board.Angles.Add(-30 * hour);
        }
        for (var i = 0; i < Sticks; i++)
        {
            var stick = Put($"stick {i}", Stick, Rest(i), takesHits: true).Object.Add<Stick>();
            (stick.Home, stick.Answer) = (i, Sticks + WaterfallThings.Notches[i] - 1);
            Glows(stick, Glow);
        }
    }

    private static SKPoint Rest(int number) => new(98 + number % 3 * 88, 270 + number / 3 * 320);

    private static SKPoint On(int hour, float radius)
    {
        var (sin, cos) = MathF.SinCos(hour * MathF.Tau / 12);
        return new(Middle.X + sin * radius, Middle.Y - cos * radius);
    }
}
