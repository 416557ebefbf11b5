/*
 * Paints one still picture, a meeting of five people, over a blurred enlargement of the LongTable
 * picture. Light puts that enlargement behind the stage and makes it recede; Build sets the
 * figures in front of it, Mum and Father nearest and turned to each other, the rest further back.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>He is late by seven years, and there is one thing that Mum has to know first.</summary>
internal sealed class HomeByNoon() : WideSet(centimetre: 4.8f, above: 4, far: 800)
{
    private const float Floor = 136;

    private static readonly HomeByNoon View = new();
    public static Painting Ground { get; } = View.Background("home-by-noon");

    protected override Finish Finish { get; } = new(new SKColor(70, 56, 100), Contrast: 0.14f, Bloom: 0.4f, Corners: 0.3f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(178, 184, 204), new(146, 134, 134));
        s.Lamp(620, -1100, 2200, new(255, 232, 190), 1.2f, reach: 7000, size: 240);
        s.OnBack(p =>
        {
            // 1920 * 1.62 is 3110, so from -1180 the picture ends at 1930, only 10 past the right
            // edge; a shift further left soon leaves a gap.
            p.Blurred(LongTable.Ground, -1180, -170, 1.62f, 12);
            p.Recede(Whole, new(120, 146, 186), 0.26f, shining: 0.46f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 20;
        // The with makes a copy, so the apron stays out of Puppets.Mum.
        set.Put((Puppets.Mum with { Over = Puppets.MumsApron }).In(Pose.Standing with { LeftHand = new(-11, -126, 33), RightHand = new(11, -132, 35), Grip = 0.2f, Lean = 4, Nod = -4, Face = Level24.Fathers.Gentle with { Brows = 1.4f, Frown = -2 } }), -50, Floor, 0, 62);
        set.Put(Puppets.Father.In(Pose.Standing with { LeftHand = new(-15, -102, 33), RightHand = new(15, -102, 33), Grip = 0.4f, Lean = 4, Nod = 6, Face = Level24.Fathers.Gentle with { Lids = 0.34f } }, LongTable.SevenCardsInHisHat), 10, Floor, 0, -62);
        set.Put(Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-6, -124, 18), RightHand = new(6, -124, 18), Grip = 0.6f, Look = 10, Tilt = 5, Face = Feeling.Glad }), -112, Floor, -24, 30);
        set.Put(Puppets.Grandfather.In(Pose.Standing with { LeftHand = new(-9, -104, 28), RightHand = new(9, -104, 28), Grip = 0.5f, Look = -10, Face = Feeling.Glad }, (c, _) =>
        {
            // The clock doesn't read the pose, so it has to be moved by hand along with the two
            // hands at y = -104.
            using var clock = c.At(0, -104, 34, scale: 1.2f);
            c.Put(Finds.AlarmClock);
        }), 82, Floor, -30, -26);
        set.Put(Puppets.Maltrave.In(Pose.Standing with { LeftHand = new(-7, -98, 24), RightHand = new(8, -100, 26), Grip = 0.5f, Look = -14, Face = Expression.Of(Feeling.Worried) with { Smile = 1.4f } }), 158, Floor, -60, -30);
    }
}
