using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtBookLift()
    {
        var open = darkroom.Part(DarkroomRoom.LiftOpen).Hidden();
        var (stuck, hauledUp) =
            (darkroom.Part(DarkroomRoom.LiftWithTheBagTooLow).Hidden(), darkroom.Part(DarkroomRoom.LiftWithTheBag).Hidden());
        var lift = ZoomShot(29, darkroom.Area("book lift", 1084, 190, 196, 208), LiftView.Ground);
        var wind = StepsIn(22, lift, inOrder: true);
        var bag = LiftView.BagOnItsBoard;
        var (low, board, high) = (lift.Framed("shaft", LiftView.Shaft).Part(bag, bag.Place.X, bag.Place.Y + LiftView.TooLow),
            lift.Part(LiftView.BoardOfTheLift).Hidden(), lift.Part(bag).Hidden());
        var lens = lift.Collectable(Lens, LiftView.LensOnTheBag).Hidden().Hides(high, hauledUp);
        lens.Taken.Says("Pell_L12_Bag");
        var oil = lift.Part(LiftView.OilOnTheWorks).Hidden();
        var plate = lift.Part(LiftView.PlateOverTheWorks);
        var crank = lift.Part(LiftView.CrankOnTheLift).Hidden();
        low.Says("Pell_L12_TooLow");
        var hatch = lift.Part(LiftView.HatchOfTheLift);
        wind.Click(hatch).Sounds(HouseSounds.DrawerOpen).Plays(0.8f, clip => clip.Vanish(hatch)).Shows(open, stuck);
        wind.Drop(Screwdriver, LiftView.Works).Says(Line(23)).Sounds(HouseSounds.GearTurns)
            .Plays(0.9f, clip => clip.Vanish(plate, 0.4f));
        wind.Drop(LampOil, LiftView.Works).Says(Line(24)).Sounds(HouseSounds.WaterDrop).Plays(0.8f, clip => clip.Appear(oil));
        wind.Drop(Crank, LiftView.Axle).Says(Line(25)).Sounds(HouseSounds.LockNotch).Plays(0.4f, clip => clip.Appear(crank));
        var turned = crank.Object;
        var (axle, metal) = (LiftView.AxleEnd, LiftView.CrankOnTheLift.Area);
        turned.Box!.MovePivot(new((axle.X - metal.Left) / metal.Width, (metal.Bottom - axle.Y) / metal.Height));
        wind.Click(crank).Sounds(LibrarySounds.LiftStops)
            .Plays(2.8f, clip => clip.Spin(turned, 720, until: 2.2f, ease: Ease.InOutSine)
                .Shift(low, 0, LiftView.TooLow, 0.2f, 2.2f, Ease.InOutSine)
                .Vanish(low, 2.2f, 2.25f).Show(high, 2.2f).Show(lens, 2.4f))
            .Hides(stuck).Shows(board, hauledUp);
    }
}

/// <summary>The other end of the book lift. A bag hangs half a metre too low.</summary>
internal sealed class LiftView() : CloseUp(LibraryLight.Darkroom)
{
    public static readonly SKRectI Works = SKRectI.Create(860, 110, 330, 330), Axle = SKRectI.Create(860, 500, 330, 250);

    /// <summary>On it sits the crank.</summary>
    public static readonly SKPoint AxleEnd = new(1025, 614);

    /// <summary>Where the bag comes to rest in the end, and how far below that it got stuck.</summary>
    public const int BagsPlace = 700, TooLow = 270;

    public static readonly SKRectI Shaft = new(110, 70, 790, 790);

    private static readonly LiftView View = new();
    public static Painting Ground { get; } = View.Background("book-lift");
    public static Painting BagOnItsBoard { get; } = View.Part("bag-on-its-board");
    public static Painting BoardOfTheLift { get; } = View.Part("board-of-the-lift");
    public static Painting LensOnTheBag { get; } = View.Part("lens-on-the-bag");
    public static Painting OilOnTheWorks { get; } = View.Part("oil-on-the-works");
    public static Painting PlateOverTheWorks { get; } = View.Part("plate-over-the-works");
    public static Painting CrankOnTheLift { get; } = View.Part("crank-on-the-lift");
    public static Painting HatchOfTheLift { get; } = View.Part("hatch-of-the-lift");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            LibraryGrounds.Darkroom(p);
            SKRect shaft = Shaft;
            p.Plate(shaft.Shrink(-36), Material.Walnut.Lit(0.06f), 10, 10);
            p.Blend(shaft, new(22, 14, 26), new(80, 46, 46));
            p.Hollow(shaft, 60);
            foreach (var x in new[] { 270f, 630 })
                p.Strand($"M{x} 70L{x} 780", new(196, 156, 106), 12);
            var works = SKRect.Create(Works.Location, Works.Size);
            p.Fill(works, new(30, 20, 30), 14);
            p.Hollow(works, 30, 14);
            p.Put(Finds.Gear, 960, 316, 176, Footing.Free);
            p.Put(Finds.Gear, 1094, 400, 150, Footing.Free);
            p.Plate(Paths.Rect(AxleEnd.X - 62, AxleEnd.Y - 62, 124, 124), Material.Brass, 62, 6);
            p.Form(Paths.Rect(AxleEnd.X - 19, AxleEnd.Y - 19, 38, 38), Material.Steel, 5);
        });
        s.Apart("board-of-the-lift", Board);
        s.Apart("bag-on-its-board", p =>
        {
            p.PutAt(DarkroomFurniture.Bag.Seen(8, 6), 450, BagsPlace - 10, 9.4f, Footing.Free);
        });
        s.Apart("lens-on-the-bag", p => p.Put(LibraryThings.Lens, 470, 610, 190, Footing.Lying));
        s.Apart("oil-on-the-works", p =>
        {
            foreach (var (x, y) in new[] { (960f, 230f), (1090, 320) })
                p.SoftFill(Paths.Circle(x, y, 26), new SKColor(255, 196, 90).Fade(0.85f), 5);
        });
        s.Apart("plate-over-the-works", p =>
        {
            var plate = SKRect.Create(Works.Location, Works.Size).Shrink(-14);
            p.Plate(plate, Material.Brass, 18, 8);
            foreach (var (x, y) in new[] { (plate.Left + 36, plate.Top + 36), (plate.Right - 36, plate.Top + 36),
                (plate.Left + 36, plate.Bottom - 36), (plate.Right - 36, plate.Bottom - 36) })
                p.Screw(x, y, 18, Material.Steel, x + y);
            p.Engrave("game-icons:gears", plate.MidX, plate.MidY, 150, new(90, 50, 40), depth: 3);
        });
        s.Apart("crank-on-the-lift", p =>
        {
            // Seen from before it, so that it can turn.
            using var place = p.At(AxleEnd.X, AxleEnd.Y, 24);
            p.Form(Paths.Rect(-24, -17, 176, 34), Material.Steel.Lit(0.06f), 16);
            p.Ball(0, 0, 33, Material.Steel);
            p.Fill(Paths.Rect(-11, -11, 22, 22), Material.Steel.Color.Lit(-0.5f), 3);
            p.Ball(132, 0, 36, Material.Oak.Lit(0.08f));
        });
        s.Apart("hatch-of-the-lift", p =>
        {
            var hatch = DarkroomFurniture.Hatch.Seen(0, 2);
            p.Put(hatch, Shaft.MidX, Shaft.Bottom + 4, Shaft.Width * hatch.Bounds.Height / hatch.Bounds.Width, Footing.Free);
        });
    }

    private static void Board(Painter p) =>
        p.Form(new SKRect(150, BagsPlace - 20, 750, BagsPlace + 20), Material.Walnut.Lit(0.14f), 6);
}
