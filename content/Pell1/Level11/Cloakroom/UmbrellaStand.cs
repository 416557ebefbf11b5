using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>A coat over something. Below it they stand in a row.</summary>
internal sealed class UmbrellaStand() : CloseUp(MuseumLight.Cloakroom)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, MuseumLight.Plum);
            CloakroomRoom.Umbrellas(p, new SKRect(170, 30, 1090, 800));
            p.Form(new SKRect(110, 720, 1150, 900), Material.Brass, 16);
        });
        s.Apart("coat-over-the-umbrellas", p => p.Drape("M60 870C40 500 120 120 360 60C560 20 760 20 920 70C1140 130 1220 500 1200 870Z", new(new(112, 124, 164), Grain.Cloth), 40,
            "M300 110C220 400 190 600 180 870", "M470 50C430 300 420 600 400 870", "M640 40C640 300 620 600 640 870", "M820 50C850 300 850 600 870 870", "M980 110C1040 400 1070 600 1080 870"));
    }
}
