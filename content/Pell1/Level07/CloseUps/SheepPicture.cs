/*
 * Paints a framed meadow with a fence, three felt sheep and a bell cord. Arrange puts frame, sky,
 * hill, grass and fence into the background, and keeps sheep and cord as named pieces, so that
 * they can move apart from it. Meadow, Foot and Leap are public, for code that sets the sheep in
 * motion; Foot is also the height at which the sheep are painted, so picture and movement share
 * one ground line.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07.CloseUps;

/// <summary>A meadow of wool. Pull the cord, and the sheep jump.</summary>
internal sealed class SheepPicture() : CloseUp(ClinicLight.Gatehouse)
{
    /// <summary>What is seen of the meadow.</summary>
    public static readonly SKRectI Meadow = SKRectI.Create(130, 90, 800, 660);

    /// <summary>Where a sheep stands before it runs, and how it jumps.</summary>
    public const float Foot = 640, Leap = 210;

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, ClinicLight.Bottle, 210, upright: true, length: 3000);
            var cloth = p.Frame(new SKRect(70, 30, 990, 810), Material.Oak, 56);
            p.Blend(cloth, new(126, 166, 206), new(198, 220, 214));
            // The cloth is what the frame leaves open. Clouds and hill run past its edges, and
            // this clip keeps them off the wood.
            using (p.Inside(cloth))
            {
                for (var i = 0; i < 3; i++)
                    using (var cloud = Paths.Parse("M-70 26C-96 24 -96 -10 -68 -12C-66 -40 -28 -50 -12 -30C4 -54 46 -46 48 -18C78 -20 86 20 58 26Z", 300 + i * 240, 180 + i % 2 * 60))
                        p.Form(cloud, new(new(246, 246, 240), Grain.Cloth), 4, 4);
                using (var hill = Paths.Parse("M60 600C260 540 360 600 530 570C700 540 860 560 1000 540L1000 820L60 820Z"))
                    p.Shape(hill, new(new(104, 160, 98), Grain.Cloth, 0.6f));
                var dice = p.Dice(cloth);
                for (var i = 0; i < 90; i++)
                {
                    // The dice are thrown in order, x before y for each tuft. One more throw in
                    // here would shift the tufts after it.
                    var (x, y) = (dice.Between(110, 950), dice.Between(610, 740));
                    p.Line(x, y, x + 4, y - 18, new SKColor(150, 200, 120), 5);
                }
                ClinicFittings.Fence(p, 530, 660, 3.6f);
            }
            p.Ball(1110, 60, 22, Material.Brass);
        });
        for (var kind = 0; kind < 3; kind++)
        {
            // A for loop has one variable for all its rounds. Without this copy, a painter that
            // runs after the loop would see 3 in place of 0, 1 or 2.
            var number = kind;
            s.Apart($"felt-sheep-{kind}", p => ClinicFittings.Sheep(p, 240, Foot, 170, number));
        }
        s.Apart("sheep-cord", p =>
        {
            p.Strand("M1110 60L1110 470", new(214, 178, 110), 16);
            p.Drape("M1076 480C1070 560 1060 620 1056 660L1164 660C1160 620 1150 560 1144 480Z", new(new(206, 160, 84), Grain.Cloth), 12, "M1090 500L1082 656", "M1112 500L1112 656", "M1134 500L1140 656");
            // Painted last, to hide the joint where the cord ends at 470 and the tassel begins at
            // 480.
            p.Ball(1110, 476, 38, new(new(224, 186, 110), Grain.Cloth));
        });
    }
}
