using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Boards;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Four ears over a shutter, each with a sign of what it hears. Behind it are wheels and three sheep.</summary>
internal sealed class EarBox() : CloseUp(ClinicLight.Gatehouse)
{
    /// <summary>The opening behind the shutter.</summary>
    public static readonly SKRect Opening = new(292, 388, 968, 772);

    /// <summary>The foot of an ear.</summary>
    public static SKPoint Ear(int number) => new(330 + number * 200, 236);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, ClinicLight.Tile, 250, 180, 10, vary: 0.07f);
            p.Plate(new SKRect(190, 24, 1070, 828), Material.Brass.Lit(-0.1f), 40, 12);
            p.Rivets(new SKRect(190, 24, 1070, 828), 34, 12, Material.Brass);
            for (var i = 0; i < 4; i++)
            {
                p.Ball(Ear(i).X, 308, 46, Material.Brass.Lit(0.16f));
                p.Engrave($"game-icons:{ClinicFittings.Noises[i]}", Ear(i).X, 308, 58, new(80, 50, 38), 0, 2);
            }
            p.Fill(Opening, Tone.Shade, 10);
            p.Copy(EarKeypad.Front, Opening.Left + 22, Opening.Top - 12, 0.48f);
            p.Hollow(Opening, 24, 10);
        });
        for (var i = 0; i < 4; i++)
        {
            var place = Ear(i);
            s.Apart($"box-ear-up-{i}", p => ClinicFittings.Ear(p, place.X, place.Y + 14, 158, isUpright: true));
            s.Apart($"box-ear-down-{i}", p => ClinicFittings.Ear(p, place.X - 46, place.Y + 8, 124, isUpright: false));
        }
        s.Apart("ear-shutter", p =>
        {
            p.Slats(Opening, ClinicLight.Steel, 38);
            p.Handle(Opening.MidX, Opening.Bottom - 44, 150, Material.Brass);
        });
    }
}
