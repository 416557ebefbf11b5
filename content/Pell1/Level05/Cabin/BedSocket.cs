using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtBed()
    {
        var (down, up) = (cabin.Part(CabinRoom.BedDown).Says(Line(73)), cabin.Part(CabinRoom.BedUp).Hidden());
        var table = AtCourseTable();
        var ladder = cabin.Collectable(Ladder, CabinRoom.Ladder).Hidden();
        ladder.Shows(table);

        var socket = ZoomShot(18, cabin.Area("socket of the bed", 1404, 438, 84, 84), BedSocket.Ground);
        var ball = socket.Part(BedSocket.Ball).Hidden();
        var fold = StepsIn(20, socket).Drop(GlowingBall, BedSocket.Ball).Says(Line(20)).Sounds(ShipSounds.BedFolds)
            .Plays(1.4f, clip => clip.Appear(ball, until: 0.3f))
            .Hides(socket, down).Shows(up, ladder, cabin.Part(CabinRoom.BallInItsSocket).Hidden()).ThenCloses();
        fold.Completed.Says(Line(48));
    }
}

/// <summary>A socket lined with velvet, at the head of a bed.</summary>
internal sealed class BedSocket() : CloseUp(ShipLight.Cabin)
{
    private static readonly BedSocket View = new();
    public static Painting Ground { get; } = View.Background("bed-socket");
    public static Painting Ball { get; } = View.Part("bed-socket-ball");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Painted.Of(new(216, 198, 176)), 260, upright: true, length: 3000);
            p.Form(new SKRect(-20, 690, 1280, 900), Material.Linen.Of(new(214, 150, 160)), 40);
            p.Plate(new SKRect(330, 110, 930, 680), Material.Brass, 60, 12);
            p.Rivets(new SKRect(330, 110, 930, 680), 54, 16, Material.Steel);
            using var cup = Paths.Circle(630, 390, 170);
            p.Shape(cup, Material.Velvet.Of(new(96, 40, 84)));
            p.Hollow(cup, 60);
        });
        s.Apart("bed-socket-ball", p => p.Put(ShipThings.GlowingBall, 630, 530, 270, Footing.Lying));
    }
}
