/*
 * Two cut scenes by night and the two sets painted for them. Each scene method puts the parts of a
 * stage in their first state, writes sounds and movements onto one clip by the second, and hands
 * over to the script or a dialogue when the clip ends. Both use BroomCell, and the second begins
 * as the first ended, with the door shut and the keyhole alight. What has to move or vanish there
 * is a part of its own, matched by name between View.Part and Apart.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>A narrow door closes, a key turns, and a broom says something by falling over.</summary>
    private SceneObject WithTheBrooms()
    {
        const float shuts = 1.6f, seconds = 6;
        var (stage, clip) = CutScene(BroomCell.Ground, seconds);
        var (sits, open, shut) = (stage.Part(BroomCell.DorricSits), stage.Part(BroomCell.Open), stage.Part(BroomCell.Shut).Hidden());
        var light = stage.Part(BroomCell.Keyhole).Hidden();
        // At 1.6 he and the open leaf give way to the shut one in a single instant, under the
        // sound of the door. At 4 the leaf jumps 7 aside with the knock and is home again by 4.2:
        // a shift is measured from where the part belongs, so 0 means back.
        clip.Hide(sits, shuts).Hide(open, shuts).Show(shut, shuts).At(shuts, Sound(HouseSounds.DoorShut).Play).At(2.4f, Sound(HouseSounds.KeyInLock).Play)
            .Appear(light, 3.2f, 3.5f).At(4, Sound(InterfaceSounds.WoodKnock).Play).Shift(shut, 7, 0, 4, 4.05f).Shift(shut, 0, 0, 4.05f, 4.2f).At(4.3f, Sound(InterfaceSounds.WoodKnock).Play)
            .At(seconds, script.PerspectiveChange);
        return stage.Object;
    }

    /// <summary>Click, and a collar rolls by. Click, a large one. Click, a small one. Eight quick ones. Then the cupboard opens, and Dorric stands in it at attention.</summary>
    private SceneObject EveryCollarOpens()
    {
        const float opens = 5.4f, moon = 8.4f, seconds = 10;
        var (stage, clip) = CutScene(BroomCell.Ground, seconds);
        var (salutes, open, shut) = (stage.Part(BroomCell.DorricSalutes).Hidden(), stage.Part(BroomCell.Open).Hidden(), stage.Part(BroomCell.Shut));
        var light = stage.Part(BroomCell.Keyhole);
        // Eleven clicks: three spaced 0.9 apart, then eight from 3.5 to 4.62, all before the door
        // opens at 5.4.
        float[] at = [0.9f, 1.8f, 2.7f, .. Enumerable.Range(0, 8).Select(i => 3.5f + i * 0.16f)];
        foreach (var (i, start) in at.Index())
        {
            var collar = stage.Part(BroomCell.Collar(i), 835, 770 + i * 37 % 60);
            // A roll lasts 2.2, 2.6 or 3 seconds. Number 8 finishes last, from 4.3 to 7.3, which
            // leaves the floor empty before the moonlight at 8.4. Slower rolls or later clicks eat
            // into that second.
            var stops = start + 2.2f + i % 3 * 0.4f;
            // The shift without length at 0 parks the collar 1300 to the left, outside the
            // picture, until its click; from there it runs 2600 to the other side. Travel and turn
            // share times and easing, so both slow down together.
            clip.At(start, Sound(StorySounds.Click).Play).Shift(collar, -1300, 0, 0, 0).Turn(collar, 0, 0, 0).Shift(collar, 1300, 0, start, stops, Ease.OutQuad).Turn(collar, 1100, start, stops, Ease.OutQuad);
        }
        clip.At(opens, Sound(StorySounds.Click).Play).At(opens + 0.2f, Sound(HouseSounds.DoorOpen).Play).Hide(shut, opens + 0.2f).Hide(light, opens + 0.2f).Show(open, opens + 0.2f).Show(salutes, opens + 0.2f);

        var roof = stage.Group("in the moonlight").Hidden();
        roof.Part(ThreeInMoonlight.Ground);
        clip.Appear(roof, moon, moon + 0.8f).At(seconds, Dialogues.PlayDialogue, Released);
        return stage.Object;
    }
}

/// <summary>A cream corridor by night, and the narrowest door in it. They are never alone in there.</summary>
internal sealed class BroomCell() : WideSet(centimetre: 4.4f, above: 4, far: 560)
{
    private const float Floor = 108, X = 10;

    private static readonly BroomCell View = new();
    public static Painting Ground { get; } = View.Background("broom-cell");
    public static Painting Open { get; } = View.Part("broom-cell-open");
    public static Painting Shut { get; } = View.Part("broom-cell-shut");
    public static Painting DorricSits { get; } = View.Part("dorric-with-the-brooms");
    public static Painting DorricSalutes { get; } = View.Part("dorric-at-attention");
    public static Painting Keyhole { get; } = View.Part("light-in-the-keyhole");

    /// <summary>It rolls by: father's, the gorilla's, the bird's, and eight.</summary>
    public static Painting Collar(int number) => Rolling[Math.Min(number, 3)];

    /// <summary>
    /// A rod bent through 25 points, from 0.3 to 0.3 short of a full turn, leaves a gap of 0.6
    /// radians at the top, about 34 degrees: the collar lies open, with the glowing ball at the end
    /// where the rod starts. The largest, of 96, reaches about 112 from the middle with its ball
    /// and so fits the picture of 250. Collar gives the fourth size to all numbers from 3 on.
    /// </summary>
    private static readonly Painting[] Rolling = [.. new[] { 62f, 96, 44, 30 }.Select((size, i) => Cutout.Of($"collar-rolls-{i}", 250, 250, p => p.PutAt(new Sculpture(c =>
    {
        c.Rod(Makings.Brass.Lit(0.08f), size * 0.14f, size * 0.14f, 0, [.. Enumerable.Range(0, 25).Select(step => MathF.SinCos(0.3f + step * (MathF.Tau - 0.6f) / 24)).Select(at => new Vector3(at.Sin * size, -at.Cos * size, 0))]);
        c.Ball(new(new(120, 246, 150), Grain.None) { Glow = 0.8f }, new(size * 0.3f, -size * 0.95f, 4), size * 0.17f);
    }), 125, 125, 1, Footing.Free), brightness: 1))];

    protected override Finish Finish { get; } = new(new SKColor(26, 24, 74), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.54f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(126, 130, 172), new(104, 98, 140));
        s.Lamp(1560, 240, 420, new(255, 206, 150), 0.5f, reach: 1500, size: 100);
        s.Lamp(200, 300, 600, new(150, 176, 255), 0.6f, reach: 1200, size: 150);
        s.OnBack(p => p.Fill(Whole, new(40, 40, 84)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(c =>
        {
            foreach (var side in AnimalParts.Sides)
                for (var i = 0; i < 6; i++)
                {
                    // Boards 35.4 wide stand 36 apart, so a joint shows between them. The
                    // innermost begins 58 - 17.7 = 40.3 from the middle, which leaves the gap that
                    // the door and its frame fill.
                    c.Block(StoryClay.Cream.Lit(i % 2 * 0.04f - 0.04f), new(X + side * (58 + i * 36), Floor - 130, -40), new(35.4f, 268, 12), 1);
                    c.Block(StoryClay.Ink, new(X + side * (58 + i * 36), Floor - 32, -36), new(35.4f, 64, 12), 1);
                    c.Rod(LabClay.Raspberry, 2.6f, 2.6f, 0, new(X + side * (41 + i * 36), Floor - 66, -32), new(X + side * (77 + i * 36), Floor - 66, -32));
                }
            c.Block(StoryClay.Cream, new(X, Floor - 238, -40), new(82, 56, 12), 1);
            // Adding 50 keeps the remainder from going negative, as % takes the sign of its left
            // side and i starts at -9: -45 + 50 = 5. The shades then run from -0.1 to 0.08.
            for (var i = -9; i < 10; i++)
                c.Block(new Material(new(142, 96, 74), Grain.Wood, 1, 0.5f) { IsMatt = true }.Lit((i * 5 + 50) % 7 * 0.03f - 0.1f), new(i * 32, Floor + 6, 40), new(31.4f, 12, 190), 0.8f);
            // Inside.
            c.Block(new(new(96, 74, 84), Grain.Wood), new(X, Floor - 106, -84), new(80, 214, 4), 1);
            foreach (var side in AnimalParts.Sides)
            {
                c.Block(new(new(118, 90, 92), Grain.Wood), new(X + side * 39, Floor - 106, -62), new(4, 214, 44), 1);
                c.Block(StoryClay.Green, new(X + side * 40, Floor - 106, -32), new(8, 216, 8), 1.4f);
            }
            c.Block(StoryClay.Green, new(X, Floor - 212, -32), new(88, 8, 8), 1.4f);
            // Links 16 apart with a radius of 8 just meet, and turning every second one by 80
            // hooks them together. Y grows downwards, so -3 for each step away from i = 5 lifts
            // the ends and lets the middle sag.
            for (var i = 0; i < 10; i++)                                    // paper chains for somebody's birthday
                using (c.At(-210 + i * 16, Floor - 226 + MathF.Abs(i - 5) * -3, -28, i % 2 * 80))
                    c.Ring(i % 2 == 0 ? LabClay.Raspberry : Makings.Glaze(new(246, 206, 110)), default, 8, 1.6f);
        });
        for (var i = 0; i < 3; i++)
            set.Put(StoryClay.Broom(i == 1 ? LabClay.Turquoise : LabClay.Raspberry), X - 27 + i * 27, Floor - 1, -72, 0, 0, i * 4 - 4);
        set.Put(Finds.Bucket, X + 25, Floor, -50, scale: 0.8f);
        // Depth keeps things in order: brooms at -72, he at -56 or -52, the leaf at about -28.
        set.Apart("dorric-with-the-brooms", Puppets.DorricWith(rat: false).In(Pose.Standing with { LeftHand = new(-10, -96, 20), RightHand = new(10, -96, 20), Grip = 0.5f, Look = 6, Nod = 14, Face = Feeling.Worried }), X - 4, Floor - 1, -56);
        set.Apart("dorric-at-attention", Puppets.DorricWith(rat: false).In(Pose.Standing with { LeftHand = new(-20, -74, 2), RightHand = new(21, -154, 6), RightGrip = 0, RightElbow = new(52, -136, -4), Look = 0, Nod = -4, Face = Feeling.Surprised }), X - 4, Floor - 1, -52);
        // The origin of Leaf is its hinged edge, so one sculpture serves twice: set 38 left of the
        // middle it fills the frame, and turned by -112 it swings about the hinge.
        set.Apart("broom-cell-open", Leaf, X - 38, Floor, -28, -112);
        set.Apart("broom-cell-shut", Leaf, X - 38, Floor, -29);
    }

    private static Sculpture Leaf { get; } = new(c =>
    {
        for (var i = 0; i < 4; i++)
            c.Block(StoryClay.Green.Lit(i % 2 * 0.05f + 0.04f), new(10 + i * 18.8f, -104, 0), new(18.4f, 204, 5), 1);
        foreach (var y in new[] { -180f, -30 })
            c.Block(StoryClay.Green.Lit(0.12f), new(38, y, 3), new(70, 12, 3), 1);
        c.Block(Makings.Brass, new(67, -98, 3), new(9, 20, 2), 1.6f);
        c.Ball(Makings.Brass, new(67, -106, 6), 3);
        c.Ball(LabClay.Soot, new(67, -94, 4), new Vector3(1.4f, 2.6f, 0.6f));
        c.Sign(Makings.White, "broom", new(36, -130, 3), 26, 0.8f);
    });

    /// <summary>
    /// A part of its own, so that it can fade in while the door stays as it is. The spot is given
    /// in picture coordinates and has to be found anew when the keyhole in Leaf, or the leaf
    /// itself, is moved.
    /// </summary>
    protected override void Air(Scenery s) => s.Apart("light-in-the-keyhole", p => p.Later(q => q.Glow(1117, 582, 90, new(120, 255, 214), 0.95f)));
}

/// <summary>Three people who would all have had something to ask.</summary>
internal sealed class ThreeInMoonlight() : WideSet(centimetre: 5.6f, above: 1, far: 460)
{
    private const float Floor = 132;

    private static readonly ThreeInMoonlight View = new();
    public static Painting Ground { get; } = View.Background("three-in-moonlight");

    protected override Finish Finish { get; } = new(new SKColor(18, 24, 80), Contrast: 0.22f, Bloom: 0.66f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(104, 122, 176), new(80, 84, 132));
        s.Lamp(960, 120, -260, new(214, 228, 255), 1.1f, reach: 1500, size: 160);
        s.Lamp(400, 300, 900, new(196, 212, 255), 0.85f, reach: 1700, size: 160);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 1080), new(14, 20, 70), new(40, 56, 128), new(82, 104, 160));
            p.Stars(new SKRect(0, 0, 1920, 560), 200, p.Dice(Whole));
            Lit(p, Whole, 0.9f);
            p.Later(q =>
            {
                q.Glow(960, 250, 420, new(206, 220, 255), 0.5f);
                using var moon = Paths.Circle(960, 250, 118);
                q.SoftFill(moon, new SKColor(240, 242, 255), 2);
            });
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 22;
        set.Shape(c =>
        {
            // Starting at -3.5 gives eight ribs in pairs about the middle, at 46, 138, 230 and 322
            // on the floor, drawing together towards the top. Halves are exact in a float, so the
            // count is certain.
            for (var i = -3.5f; i < 4; i++)                                 // ribs of a glass roof, none behind a head
                c.Bend(LabClay.Plate.Lit(-0.3f), 4, 3, 0, new(i * 92, Floor, -150), new(i * 84, -40, -150), new(i * 60, -120, -130), new(i * 26, -180, -90));
            foreach (var y in new[] { -96f, -20 })
                c.Rod(LabClay.Plate.Lit(-0.3f), 2.4f, 2.4f, 0, new(-330, y, -146), new(330, y, -146));
            c.Block(new(new(70, 92, 92), Grain.Stone, 1, 0.6f), new(0, Floor - 14, -146), new(660, 40, 16), 4);
            for (var i = -4; i < 5; i++)
                c.Block(new Material(new(86, 102, 128), Grain.Stone, 1, 0.6f).Lit(i * i % 3 * 0.04f), new(i * 70, Floor + 8, -40), new(69, 16, 240), 2);
        });
        set.Put(Puppets.Father.In(Pose.Standing with { LeftHand = new(-14, -118, 18), RightHand = new(30, -92, 10), Grip = 0.2f, Look = 18, Nod = 4, Face = Feeling.Surprised }), -66, Floor, 0, 16);
        set.Put(Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-20, -80, 10), RightHand = new(16, -104, 22), Look = 26, Face = Feeling.Worried }), 4, Floor, 12, 4);
        set.Put(Puppets.DorricWith(rat: false).In(Pose.Standing with { LeftHand = new(-10, -104, 24), RightHand = new(24, -108, 20), Grip = 0.8f, Look = -22, Nod = 10, Face = Feeling.Worried }, (c, pose) =>
        {
            // The broom is set by the fist, so a changed pose takes it along. It stands at height
            // 0 and 7 to the left, because a lean of 4 degrees carries the shaft about 7.5 to the
            // right at the hand's height of 108.
            var hand = pose.Fist(1);                                        // one has come along
            using var broom = c.At(hand.X - 7, 0, hand.Z + 1, 0, 0, 4);
            c.Put(StoryClay.Broom(LabClay.Turquoise));
        }), 76, Floor, 0, -20);
    }
}
