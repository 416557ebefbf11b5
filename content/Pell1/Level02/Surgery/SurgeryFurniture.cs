using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>What stands in the surgery, as its close-ups show it.</summary>
internal static class SurgeryFurniture
{
    /// <summary>How high its boards are.</summary>
    public const float Top = 91, Lower = 34;

    private static readonly Material Chrome = SurgeryMaterials.Chrome.Lit(-0.1f);

    /// <summary>A trolley of pink enamel, with the biscuit tin and the steriliser on its lower board.</summary>
    public static Sculpture Trolley { get; } = new(c =>
    {
        foreach (var y in new[] { -Top, -Lower })
        {
            c.Block(SurgeryMaterials.PinkEnamel.Lit(-0.1f), new(0, y + 2, 0), new(142, 4, 42), 1.6f);
            foreach (var z in new[] { -21f, 21 })
                c.Rod(Chrome, 1, 1, 0, new(-71, y - 4, z), new(71, y - 4, z));
        }
        foreach (var x in new[] { -68f, 68 })
            foreach (var z in new[] { -19f, 19 })
            {
                c.Rod(Chrome, 1.7f, 1.7f, 0, new(x, -7, z), new(x, -Top - 5, z));
                c.Ball(Makings.Dark, new(x, -4, z), new Vector3(4, 4, 2.2f));
            }
        using (c.At(-36, -Lower, 2, scale: 1.22f))
        {
            c.Turned(SurgeryMaterials.PinkEnamel.Lit(-0.1f), "M0 0L15.4 0L15.6 -16L0 -16Z", 0.6f);
            c.Turned(SurgeryMaterials.CreamEnamel.Lit(-0.12f), "M0 -15L16.4 -15L16.6 -18.4L14 -19.4L0 -19.8Z", 0.5f);
            c.Turned(SurgeryMaterials.Chrome, "M0 -19.6L2 -19.6L1.4 -21L2.6 -22.2L2.2 -23.6L0 -24Z", 0.4f);
            c.Heart(Makings.Glaze(new(206, 84, 106)), new(0, -7.6f, 15.4f), 4.6f);
        }
        using (c.At(34, -Lower, 2, scale: 0.86f))
        {
            c.Block(SurgeryMaterials.Chrome.Lit(-0.2f), new(0, -15, 0), new(66, 26, 38), 5);
            c.Block(SurgeryMaterials.Chrome.Lit(-0.1f), new(0, -31, 0), new(66, 7, 38), 3);
            c.Ball(SurgeryMaterials.PinkEnamel, new(0, -36, 0), new Vector3(5, 2.6f, 3));
            c.Gauge(SurgeryMaterials.Chrome, Makings.White, new(-18, -14, 19.4f), 6.4f);
            c.Ball(Makings.Glaze(new(240, 92, 80)) with { Glow = 0.6f }, new(20, -14, 19.6f), new Vector3(3.4f, 3.4f, 1.6f));
        }
    });

    /// <summary>Grandfather's hat waits on a stool.</summary>
    public static Sculpture HatOnStool { get; } = new(c =>
    {
        c.Turned(Chrome, "M0 0L22 0C22 -3 12 -4 5 -6L0 -6Z", 0.5f);
        c.Rod(Chrome, 3, 3, 0, new(0, -4, 0), new(0, -42, 0));
        c.Turned(SurgeryMaterials.PinkLeather.Lit(-0.12f), "M0 -41L20 -41C23 -42 23 -48 20 -50L0 -51Z", 1);
        c.Hoop(Chrome, -42, 20.6f, 1);
        using (c.At(2, -51, 0, 24, 0, 5))
            c.Put(ParkedCar.Hat);
    });
}
