using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level08.Rooms;
using BrindleCove.Content.Pell1.Level08.Things;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.Things.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Under a tarpaulin: a saddle, an engine, and an empty fork.</summary>
internal sealed class GardenMotorNear() : CloseUp(GardenLight.Tunnel)
{
    /// <summary>Where the field of <see cref="GardenMotor"/> begins.</summary>
    private static readonly SKPoint Corner = new(120, 130);

    /// <summary>A place of the motor in this view.</summary>
    public static SKRectI At(SKRect place) => SKRectI.Round(SKRect.Create(place.Left + Corner.X, place.Top + Corner.Y, place.Width, place.Height));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            using (var wall = Paths.Box(new SKRect(0, 0, 1260, 640)))
                p.Cliff(wall, new(82, 104, 124), 60);
            p.Flags(new SKRect(0, 630, 1260, 870), new(630, 420), new(112, 128, 142));
            p.FernAt(60, 650, 150, Fern, 9);
            p.FernAt(1220, 660, 170, Fern.Lit(-0.1f), 9);
            Here(GardenMotor.Body)(p);
        });
        s.Apart("near-lever-drill", Here(p => GardenMotor.Lever(p, pulls: false)));
        s.Apart("near-lever-hook", Here(p => GardenMotor.Lever(p, pulls: true)));
        s.Apart("near-exhaust", Here(GardenMotor.ExhaustPipe));
        s.Apart("near-wheel", Here(GardenMotor.FrontWheel));
        s.Apart("near-chain", Here(GardenMotor.GreasedChain));
        s.Apart("near-plug", Here(GardenMotor.SparkPlug));
        s.Apart("near-ball", Here(GardenMotor.HornBall));
        s.Apart("near-wedge", Here(GardenMotor.Wedge));
        s.Apart("near-key", Here(GardenMotor.TurnedKey));
        s.Apart("near-rope", p => p.Strand("M1062 612C1130 622 1200 580 1290 500", Hemp.Color.Lit(0.1f), 16));
        s.Apart("near-tarpaulin", Here(GardenMotor.Tarpaulin));
    }

    private static Action<Painter> Here(Action<Painter> draw) => p =>
    {
        using var place = p.At(Corner.X, Corner.Y);
        draw(p);
    };
}
