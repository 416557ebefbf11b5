/*
 * Plays the scene in which Sela is given a drop from a spoon, wakes and sits up in bed, and builds
 * the two sets it is shown in. SelaWakes lays out all the pictures at once, most of them hidden,
 * and its clips swap them by time. Control passes back and forth between clips and talks: the end
 * of a talk plays a named clip, and near its end that clip starts the next talk. RoundRoom models
 * the whole room with one part for each pose, and HerPillow the close view with four states of her
 * eyes. Both cover her with RoundRoom.InBed.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>One question, one spoon, one drop. Then three breaths of nothing, an eyelid, and two plaits that rise.</summary>
    private SceneObject SelaWakes(Speaker[] before, Speaker[] after)
    {
        // Each moment is counted from the one before, so a change to one pushes back those after
        // it. In seconds: taken 2.1, near 3.7, wakes 7.1, rises 12.3, sits 14.7.
        const float leans = 0.5f, falls = 1.7f, taken = 2.1f, near = taken + 1.6f, wakes = near + 3.4f, rises = wakes + 5.2f, sits = rises + 2.4f;
        var (stage, clip) = CutScene(RoundRoom.Ground, 2.4f);
        Air(stage, AirSounds.Sea, 0.6f);
        var sun = stage.Part(RoundRoom.Sun).Hidden();
        var (tiptoe, glad, given) = (stage.Part(RoundRoom.Others), stage.Part(RoundRoom.Glad).Hidden(), stage.Part(RoundRoom.EmptyHands).Hidden());
        var candles = stage.Part(RoundRoom.SevenMore).Hidden();
        var (asks, gives, waits, laughs) = (stage.Part(RoundRoom.MaltraveAsks), stage.Part(RoundRoom.MaltraveGives).Hidden(), stage.Part(RoundRoom.MaltraveWaits).Hidden(), stage.Part(RoundRoom.MaltraveLaughs).Hidden());
        var (asleep, awake, reads) = (stage.Part(RoundRoom.Asleep), stage.Part(RoundRoom.Awake).Hidden(), stage.Part(RoundRoom.HasHerBook).Hidden());
        // The drop is a part of its own, so that it can leave the spoon. It shows from the moment
        // the full spoon is swapped for the empty one.
        var drop = stage.Part(RoundRoom.Drop, RoundRoom.AboveHerMouth.X, RoundRoom.AboveHerMouth.Y).Hidden();
        // ToList makes the parts here and now. Without it they would be made only when the list is
        // spread out further down, after the pillow.
        var rising = RoundRoom.Rising.Select(part => stage.Part(part).Hidden()).ToList();
        var pillow = stage.Group("her pillow").Hidden();
        pillow.Part(HerPillow.Ground);
        var eyes = HerPillow.Eyes.Select(part => pillow.Part(part)).ToList();
        var light = pillow.Part(HerPillow.Sun);
        var film = stage.Object.Get<Animator>()!;

        // The clip is named before it exists, which is fine as long as it has been added by the
        // time the talk ends. The names given to Calls must match those given to film.Clip.
        Talk("Bed", 0, before).Calls(film.Play, "wakes");
        clip.At(2.2f, Dialogues.PlayDialogue, Dialogues.dialogueList.Count - 1);
        // Taken before the next two talks are added, so first is the entry that leads to the book
        // and first + 1 the one that leads to the candles. A talk added between them would upset
        // both numbers.
        var first = Dialogues.dialogueList.Count;
        // The last entry of after is held back for a talk of its own, so after must not be empty.
        // Both talks count their lines on from before.Length.
        Talk("Bed", before.Length, after[..^1]).Calls(film.Play, "book");
        Talk("Bed", before.Length + after.Length - 1, after[^1]).Calls(film.Play, "candles");
        // The close view covers the room from 4.9 seconds, and only then does the sun come into
        // the room, so nobody sees it switched on. It is there when the pillow fades, from 11.7 to
        // 12.5. The guests and Maltrave change at sits, once she is up. The talk starts at 16.3,
        // shortly before the clip ends at 16.7.
        var opens = film.Clip("wakes", sits + 2).Hide(asks, leans).Show(gives, leans).Show(drop, leans).Shift(drop, -8, -66, falls, taken, Ease.InQuad).Hide(drop, taken).At(taken, Sound(HouseSounds.WaterDrop).Play)
            .Hide(gives, taken + 0.8f).Show(waits, taken + 0.8f).Appear(pillow, near, near + 1.2f).Scale(pillow, 1.001f, 0, near).Scale(pillow, 1.07f, near, rises, Ease.InOutSine)
            .Appear(light, wakes + 1.6f, wakes + 4).At(wakes + 2.4f, Sound(Keepsakes.SelasTone).Play)
            .Appear(sun, near + 1.2f, near + 1.3f).Fade(pillow, 0, rises - 0.6f, rises + 0.2f).Hide(pillow, rises + 0.2f).At(rises + 0.4f, Sound(HouseSounds.Cloth).Play)
            .Hide(waits, sits).Show(laughs, sits).Hide(tiptoe, sits).Show(glad, sits).At(sits + 1.6f, Dialogues.PlayDialogue, first);
        // One lid, and again, as if it were too heavy. Then the room, and who is in it.
        foreach (var (i, time) in new[] { wakes, wakes + 1.5f, wakes + 2.6f }.Index())
            opens.Appear(eyes[i + 1], time, time + 0.3f);
        // The first lid picture opens at 7.1, fades away by 7.9 and is back by 8.5, just before
        // the half-open one at 8.6. The sleeping eyes are never hidden, so they are what shows
        // while it is gone.
        opens.Fade(eyes[1], 0, wakes + 0.5f, wakes + 0.8f).Fade(eyes[1], 1, wakes + 1.1f, wakes + 1.4f);
        // Nobody is in a hurry: each picture of it gives way to the next.
        IReadOnlyList<Thing> up = [asleep, .. rising, awake];
        for (var i = 1; i < up.Count; i++)
        {
            // Seven pictures make six changes, 2.4 / 7 or about 0.34 seconds apart. The first
            // comes at 12.64, after the pillow has gone, and the last at 14.36, so she is awake
            // before sits.
            var time = rises + (sits - rises) * i / up.Count;
            // The old picture stays until the new one has fully appeared. Hidden any sooner, it
            // would leave the bed empty for a moment.
            opens.Appear(up[i], time, time + 0.12f).Hide(up[i - 1], time + 0.12f);
        }
        // The guests lose the book at the same instant as she gets it, so there is never a second
        // one in view.
        film.Clip("book", 2.4f).Hide(glad, 0.3f).Show(given, 0.3f).Hide(awake, 0.3f).Show(reads, 0.3f).At(0.3f, Sound(HouseSounds.Paper).Play).At(1, Sound(Keepsakes.SelasTone).Play)
            .At(2.3f, Dialogues.PlayDialogue, first + 1);
        // The last clip of the chain: it starts no further talk but hands over to the script.
        film.Clip("candles", 2.4f).Appear(candles, 0.2f, 0.9f).At(0.2f, Sound(LastMusic.AllFour).Play).At(2.3f, script.NextPicture);
        return stage.Object;
    }
}

/// <summary>At the top of the lighthouse: a bed, and everybody on tiptoe.</summary>
internal sealed class RoundRoom() : WideSet(centimetre: 4.5f, above: 10, far: 640)
{
    /// <summary>
    /// Lengths in the set, with y growing downwards: Floor is below the middle, and whatever stands
    /// on it reaches up into negative y.
    /// </summary>
    private const float Floor = 76, Radius = 250, WindowX = 78, WindowY = -92, BedX = -44;

    /// <summary>
    /// View comes first because the paintings below call it as they are initialised, from top to
    /// bottom. Build also uses the materials and Kneels, which are set later still, so it must not
    /// run until all of these are done.
    /// </summary>
    private static readonly RoundRoom View = new();
    public static Painting Ground { get; } = View.Background("round-room");
    public static Painting Sun { get; } = View.Part("sun-comes-in", SKRectI.Create(0, 0, 1920, 1080));
    public static Painting Others { get; } = View.Part("everybody-on-tiptoe");
    public static Painting Glad { get; } = View.Part("everybody-is-glad");
    public static Painting EmptyHands { get; } = View.Part("everybody-has-given-something");
    public static Painting SevenMore { get; } = View.Part("seven-more-candles");
    public static Painting MaltraveAsks { get; } = View.Part("maltrave-asks-her");
    public static Painting MaltraveGives { get; } = View.Part("maltrave-gives-it");
    public static Painting MaltraveWaits { get; } = View.Part("maltrave-waits");
    public static Painting MaltraveLaughs { get; } = View.Part("maltrave-laughs");
    public static Painting Asleep { get; } = View.Part("sela-asleep");
    public static Painting Awake { get; } = View.Part("sela-is-awake");

    /// <summary>She sits up: how many degrees her back still has to go.</summary>
    private static readonly float[] Lies = [68, 55, 42, 28, 13];

    /// <summary>
    /// Reads Lies, which therefore has to stand above it. The names run from sela-rises-1 to
    /// sela-rises-5, and Build makes the same ones from the same array.
    /// </summary>
    public static IReadOnlyList<Painting> Rising { get; } = [.. Lies.Select((_, i) => View.Part($"sela-rises-{i + 1}"))];
    public static Painting HasHerBook { get; } = View.Part("sela-has-her-book");

    public static Painting Drop { get; } = Cutout.Of("drop-for-sela", 60, 60, p =>
    {
        p.Glow(30, 30, 28, new(255, 206, 90), 0.7f);
        using var drop = Paths.Circle(30, 30, 9);
        // The same yellow as the drop in Spoon, which this one replaces in mid-scene. Change them
        // together.
        p.Fill(drop, new(255, 202, 74));
        using var shine = Paths.Circle(27, 26, 3);
        p.SoftFill(shine, new(255, 250, 220), 1);
    }, brightness: 1);

    /// <summary>Where the drop leaves its spoon.</summary>
    public static readonly SKPointI AboveHerMouth = new(570, 478);

    private static readonly Material Chalk = new(new(196, 190, 186), Grain.Plaster, 1, 0.4f) { IsMatt = true }, Sea = new(new(70, 122, 136), Grain.Wood, 1, 0.5f) { IsMatt = true },
        Red = Makings.Cloth(new(186, 58, 58)), Oat = Makings.Cloth(new(216, 204, 180));

    protected override Finish Finish { get; } = new(new SKColor(40, 34, 96), Contrast: 0.18f, Bloom: 0.5f, Corners: 0.46f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(128, 132, 176), new(100, 94, 136));
        s.Lamp(1320, 220, 200, new(255, 214, 170), 0.8f, reach: 1500, size: 140);
        s.Lamp(300, 100, 900, new(250, 208, 176), 0.7f, reach: 2200, size: 180);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 400), new(120, 128, 200), new(236, 170, 176), new(255, 214, 170));
            Lit(p, Whole, 0.9f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(c =>
        {
            for (var i = -11; i <= 11; i++)
            {
                // Panels stand 0.13 radians apart on a circle of 250, which is 32.5 along the
                // wall. At 33.4 wide they overlap a little and leave no cracks. The turn by -i
                // makes each face the middle.
                var (sin, cos) = MathF.SinCos(i * 0.13f);
                using (c.At(sin * Radius, Floor, 60 - cos * Radius, -i * 0.13f * 180 / MathF.PI))
                    c.Block(Chalk.Lit(i * i % 3 * 0.02f - 0.02f), new(0, -170, -6), new(33.4f, 340, 12), 0.6f);
                // The window is given in the room's measure, so the panel's own placing has to be
                // closed first and opened again afterwards. Only panels whose middle is within 64
                // of WindowX are cut: i from 1 to 4, at x 32, 64, 95 and 124.
                if (MathF.Abs(sin * Radius - WindowX) < 64)
                    c.Ball(Chalk, new(WindowX, WindowY, -178), new Vector3(45, 45, 90), cut: true);
                using var place = c.At(sin * Radius, Floor, 60 - cos * Radius, -i * 0.13f * 180 / MathF.PI);
                for (var k = 0; k < 2; k++)
                    c.Block(Sea.Lit((i + k) % 2 * 0.05f), new(k * 16.4f - 8.2f, -42, 2), new(16, 84, 6), 1);
                c.Block(Sea.Lit(0.14f), new(0, -86, 4), new(33.6f, 5, 10), 1);
            }
        });
        set.Shape(c =>
        {
            c.Ring(Makings.Brass, new(WindowX, WindowY, -160), 45, 5);
            c.Rod(Makings.Brass, 2, 2, 0, new(WindowX, WindowY - 44, -164), new(WindowX, WindowY + 44, -164));
            c.Rod(Makings.Brass, 2, 2, 0, new(WindowX - 44, WindowY, -164), new(WindowX + 44, WindowY, -164));
            // Boards lie 46 apart but are 45.2 wide, which leaves a thin seam between them. The
            // remainder of i * 5 by 7 varies the shade without any dice.
            for (var i = 0; i < 12; i++)
                c.Block(new Material(new(168, 122, 84), Grain.Wood, 1, 0.5f) { IsMatt = true }.Lit(i * 5 % 7 * 0.025f - 0.08f), new(i * 46 - 253, Floor + 4, 40), new(45.2f, 8, 480), 0.8f);
        });
        set.Put(Finds.Sailboat, 172, Floor - 90, -126, -20, scale: 0.9f);
        set.Put(Finds.Lighthouse, -176, Floor - 90, -126, 20, scale: 0.9f);
        set.Put(Furniture.IronBed, BedX, Floor, 14, 66);

        // The later poses are copies of this one with a few changes, so an edit here reaches all
        // three groups of guests unless they override it.
        var hopes = Pose.Standing with { LeftHand = new(-6, -112, 19), LeftGrip = 0.4f, Look = -14, Nod = 8, Face = Feeling.Calm };
        var glad = hopes with { LeftHand = new(-11, -108, 28), RightHand = new(11, -108, 28), Nod = 4, Face = Feeling.Glad };
        set.Apart("everybody-on-tiptoe", Guests(hopes, Feeling.Calm), 0, 0, 0);
        set.Apart("everybody-is-glad", Guests(glad, Feeling.Glad, hasBook: true), 0, 0, 0);
        set.Apart("everybody-has-given-something", Guests(glad with { LeftHand = new(-6, -124, 18), RightHand = new(6, -124, 18) }, Feeling.Glad), 0, 0, 0);
        set.Apart("seven-more-candles", new(c =>
        {
            // These two placings repeat those of Quorl and his cake in Guests. They must stay
            // equal, or the candles will float beside the cake.
            using var quorl = c.At(176, Floor, -30, -30);
            using var cake = c.At(0, -100, 40);
            c.Put(LongTable.EighteenCandles(areLit: true));
        }), 0, 0, 0);
        // The flag at the end fills the spoon. It is true only while he asks, because from
        // maltrave-gives-it on the drop is a separate part of the stage.
        foreach (var (name, pose, isFull) in new[]
        {
            ("maltrave-asks-her", Kneels with { Face = Feeling.Worried }, true),
            ("maltrave-gives-it", Kneels with { Lean = 34, LeftHand = new(-16, -72, 44), RightHand = new(8, -73.5f, 53), Nod = 26, Face = Feeling.Worried }, false),
            ("maltrave-waits", Kneels with { LeftHand = new(-25, -52, -8), RightHand = new(20, -74, 32), Face = Feeling.Worried }, false),
            ("maltrave-laughs", Kneels with { LeftHand = new(-25, -52, -8), RightHand = new(27, -78, 38), Look = -14, Nod = 6, Face = Expression.Of(Feeling.Glad) with { Brows = 2.2f, Frown = -3, Lids = -0.3f, Cheeks = 0.1f, Smile = 2.4f, Gaze = new(-0.4f, 0.3f) } }, false),
        })
            set.Apart(name, Puppets.Maltrave.In(pose, (c, p) => Spoon(c, p, isFull)), -38, Floor + 2, -76, -28);
        set.Apart("sela-asleep", InBed(c =>
        {
            using (c.At(0, -44, -43))
                c.Put(Set.Lying(Puppets.Sela.In(Pose.Standing with { LeftHand = new(-12, -84, 4), RightHand = new(12, -84, 4), Look = -48, Face = Expression.Of(Feeling.Calm) with { Lids = 1, Smile = 1.6f } }, (k, pose) => k.CutBelow(pose.Hips.Y - 30))));
        }, shoulder: 11.5f), BedX, Floor, 14, 66);
        var sits = Pose.Sitting with { Lean = 4, IsLeaning = false, Hips = new(0, -62, 0), LeftFoot = (new(-8, -56, 50), 0), RightFoot = (new(8, -56, 50), 0), LeftHand = new(-18, -70, 26), RightHand = new(26, -120, 12), RightGrip = 0, Look = -6, Face = Feeling.Surprised };
        set.Apart("sela-is-awake", SitsInBed(sits), BedX, Floor, 14, 66);
        // Her hands go down beside her and her feet are laid low while she is still on her way up.
        // The finished pose, sits, has them elsewhere.
        var rises = sits with { LeftHand = new(-16, -70, 4), RightHand = new(16, -70, 4), LeftFoot = (new(-8, 12, 2), 0), RightFoot = (new(8, 12, 2), 0) };
        // The lids follow the back: 68 / 140 leaves them about half closed, 13 / 140 almost open.
        foreach (var (i, lies) in Lies.Index())
            set.Apart($"sela-rises-{i + 1}", SitsInBed(rises with { Face = Expression.Of(Feeling.Calm) with { Lids = lies / 140, Brows = 1.4f } }, lies: lies), BedX, Floor, 14, 66);
        // The first callback runs on the posed puppet, so the bell hangs from wherever her fist
        // is. The second runs in the measure of the bed, so the book stays put however she sits.
        set.Apart("sela-has-her-book", SitsInBed(sits with { RightHand = new(30, -136, 14), RightGrip = 0.9f, Face = Feeling.Glad }, (c, pose) =>
        {
            var hand = pose.Fist(1);
            using var bell = c.At(hand.X + 1, hand.Y + 15, hand.Z + 2, scale: 2.2f);
            c.Put(Keepsakes.SelasBell);
        }, c =>
        {
            using var book = c.At(6, -73, 8, -66, -34, -8, 1.3f);
            c.Put(UpstairsFinds.SelasBook);
        }), BedX, Floor, 14, 66);
    }

    /// <param name="lies">How many degrees her back still has to go.</param>
    private static Sculpture SitsInBed(Pose pose, Action<Clay, Pose>? with = null, Action<Clay>? on = null, float lies = 0) => InBed(c =>
    {
        // Runs before her own placings are opened, so that they do not move what lies on the bed.
        on?.Invoke(c);
        // As she comes up she also slides and turns: at 68 degrees z is -3.2 and the turn -10, at
        // 0 both are -44.
        using var there = c.At(0, 10, lies * 0.6f - 44, lies * 0.5f - 44);
        // Goes to the height of her hips, tips her back, and the next line goes down again.
        // Together they turn her about the hips; without the pair she would tip about her feet.
        using var hips = c.At(0, pose.Hips.Y, 0, nod: -lies);
        using var ground = c.At(0, -pose.Hips.Y, 0);
        c.Put(Puppets.Sela.In(pose, (k, posed) =>
        {
            // While she lies lower than 30 degrees from upright, as for 68, 55 and 42, the cut is
            // 28 above the hips. From 28 degrees on it is at the hips.
            k.CutBelow(posed.Hips.Y - (lies > 30 ? 28 : 0));                 // the rest is below the blanket
            with?.Invoke(k, posed);
        }));
    });

    /// <summary>Oriska, Velmira, and Quorl with a cake.</summary>
    private static Sculpture Guests(Pose velmira, Feeling feeling, bool hasBook = false) => new(c =>
    {
        using (c.At(-181, Floor, -34, 34))
            c.Put(Puppets.Oriska.In(Pose.Standing with { LeftHand = new(-25, -80, 7), RightHand = new(12, -132, 22), RightGrip = 0.5f, Look = 10, Nod = 8, Face = feeling }));
        using (c.At(112, Floor, -70, -26))
            c.Put(Puppets.Velmira.In(velmira, (k, _) =>
            {
                // The place is opened whether or not there is a book; only the Put depends on
                // hasBook.
                using var book = k.At(0, -104, 32, 0, -10);
                if (hasBook)
                    k.Put(UpstairsFinds.SelasBook);
            }));
        using (c.At(176, Floor, -30, -30))
            c.Put(Puppets.QuorlWith(cup: false, cuffs: 6.4f).In(Pose.Standing with { LeftHand = new(-13, -98, 26), RightHand = new(13, -98, 26), Grip = 0.3f, Look = -10, Nod = 6, Face = Expression.Of(feeling) with { Brows = 2.2f, Frown = -3 } }, (k, _) =>
            {
                using var cake = k.At(0, -100, 40);
                k.Put(CableCabin.CakeAlight);
            }));
    });

    private static Pose Kneels { get; } = Pose.Sitting with { IsLeaning = false, Lean = 12, LeftFoot = (new(-9, -8, 4), 0), RightFoot = (new(9, -8, 4), 0), LeftHand = new(-20, -74, 28), RightHand = new(16, -92, 42), RightGrip = 0.9f, Look = 4, Nod = 14 };

    private static void Spoon(Clay c, Pose pose, bool isFull)
    {
        // Everything is measured from the fist, so the spoon follows any pose. The drop sits 2
        // above the middle of the bowl.
        var hand = pose.Fist(1);
        c.Rod(Makings.Steel.Lit(0.2f), 0.8f, 0.8f, 0, hand + new Vector3(2, -1, -2), hand + new Vector3(-4, 2, 14));
        c.Ball(Makings.Steel.Lit(0.2f), hand + new Vector3(-5, 3, 17), new Vector3(3, 1.3f, 4));
        if (isFull)
            c.Ball(new(new(255, 202, 74), Grain.None) { Glow = 0.9f }, hand + new Vector3(-5, 1, 17), 2);
    }

    /// <summary>Somebody, and the blanket over her, down to her toes.</summary>
    /// <param name="shoulder">How much higher it lies on who sleeps on her side.</param>
    public static Sculpture InBed(Action<Clay> who, float shoulder = 0) => new(c =>
    {
        who(c);
        // Thirteen strips from z -26 to 77.2, in pairs of red and oat. The first has join 0, as
        // there is no strip before it.
        for (var (i, z) = (0, -26f); z < 78; i++, z += 8.6f)
        {
            // The blanket is 70 high between z 10 and 38, a little lower towards her head, and
            // falls off towards her toes until it stops at 60. The shoulder's extra height is full
            // at z -26 and gone by 34.
            var high = MathF.Max(60, 70 - MathF.Max(0, 10 - z) * 0.06f - MathF.Max(0, z - 38) * 0.46f);
            c.Bend(i % 4 < 2 ? Red : Oat, 5, 5, i == 0 ? 0 : 1, new(-53, -44, z), new(-47, -57, z), new(-18, -high, z), new(18, -high - shoulder * MathF.Max(0, 1 - (z + 26) / 60), z), new(47, -57, z), new(53, -44, z));
        }
        foreach (var side in AnimalParts.Sides)          // a straight hem
            c.Rod(Red, 5.8f, 5.8f, 0, new(side * 53, -43, -27), new(side * 53, -43, 78));
    });

    protected override void Air(Scenery s) => s.Apart("sun-comes-in", p => p.Later(q =>
    {
        // These are pixels of the picture, not lengths in the set. If WindowX or WindowY moves,
        // the glow and the ray must be moved by hand.
        const float x = 1240, y = 232;
        q.Glow(x, y, 620, new(255, 196, 110), 0.62f);
        using var ray = Paths.Parse($"M{x - 130} {y - 60}L{x + 120} {y + 120}L900 1080L-40 1080L-40 700Z");
        // Plus adds the light to what is beneath it, so it can only brighten. It thins from 0.6 at
        // the window to 0.06 at the far end.
        using var paint = new SKPaint { BlendMode = SKBlendMode.Plus, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 30), Shader = SKShader.CreateLinearGradient(new SKPoint(x, y), new SKPoint(420, 1000), [new SKColor(255, 208, 130).Fade(0.6f), new SKColor(255, 190, 110).Fade(0.22f), new SKColor(255, 180, 100).Fade(0.06f)], SKShaderTileMode.Clamp) };
        q.Canvas.DrawPath(ray, paint);
    }));
}

/// <summary>From so near that an eyelid is an event. A hand has held hers for seven years.</summary>
internal sealed class HerPillow() : WideSet(centimetre: 11, above: 50, far: 420)
{
    /// <summary>
    /// Used for the bed as well as for the figure in it, in every state of her eyes, so that they
    /// stay together when one is changed.
    /// </summary>
    private const float BedX = 34, Floor = 58, BedZ = 20, BedTurn = 75;

    private static readonly HerPillow View = new();
    public static Painting Ground { get; } = View.Background("her-pillow");

    /// <summary>Asleep, a blink, half open, and awake.</summary>
    public static IReadOnlyList<Painting> Eyes { get; } = [View.Part("eyes-asleep"), View.Part("eyes-blink"), View.Part("eyes-half-open"), View.Part("eyes-see-somebody")];

    /// <summary>
    /// Painted over the whole picture, so its rectangle is the full 1920 by 1080.
    /// </summary>
    public static Painting Sun { get; } = View.Part("sun-on-her-pillow", SKRectI.Create(0, 0, 1920, 1080));

    protected override Finish Finish { get; } = new(new SKColor(40, 34, 96), Contrast: 0.16f, Bloom: 0.5f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(136, 140, 184), new(106, 100, 142));
        s.Lamp(1500, -300, 900, new(255, 216, 176), 0.85f, reach: 3000, size: 160);
        s.OnBack(p => p.Fill(Whole, new(58, 52, 88)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 14;
        set.Shape(c =>
        {
            for (var i = 0; i < 12; i++)
                c.Block(new Material(new(148, 106, 82), Grain.Wood, 1, 0.5f) { IsMatt = true }.Lit(i * 5 % 7 * 0.025f - 0.08f), new(0, Floor + 4, i * 26 - 220), new(420, 8, 25.4f), 0.8f);
        });
        set.Put(Furniture.IronBed, BedX, Floor, BedZ, BedTurn);
        // He belongs to the fixed background here, and keeps this pose and face throughout the
        // close view.
        set.Put(Puppets.Maltrave.In(Pose.Sitting with { IsLeaning = false, Lean = 14, LeftHand = new(-16, -74, 46), RightHand = new(6, -76, 52), Grip = 0.5f, Nod = 20, Face = Feeling.Worried }), BedX + 6, Floor, BedZ - 84, -8);
        set.Shape(c =>                                                       // her hand, between his
        {
            // At 75 above the floor, between his hands at 74 and 76.
            using var hand = c.At(BedX - 5, Floor - 75, BedZ - 28, 0, 10, 14);
            Material skin = new(new(238, 184, 148), Grain.None);
            c.Ball(skin, default, new Vector3(4.6f, 2.4f, 3.6f));
            for (var i = 0; i < 4; i++)
                c.Bend(skin, 1.1f, 0.9f, 0.5f, new(2.6f, 0, i * 1.9f - 2.8f), new(6.4f, -0.8f, i * 1.9f - 3), new(9, 0.6f, i * 1.8f - 3));
            c.Rod(Makings.Cloth(new(214, 178, 70)), 3, 4, 0.6f, new(-4.4f, 0.4f, 0), new(-13, 4, 3));
        });
        // Only the face and a slight turn of the head differ, so one picture can fade over another
        // without her body jumping. SelaWakes reaches them by position through Eyes, which has to
        // keep this order from closed to open.
        foreach (var (name, face, look) in new[]
        {
            ("eyes-asleep", new Expression { Lids = 1, Smile = 0.6f, Brows = 0.2f }, -14f),
            ("eyes-blink", new Expression { Lids = 0.72f, Smile = 0.6f, Brows = 0.6f }, -14),
            ("eyes-half-open", new Expression { Lids = 0.42f, Smile = 0.6f, Brows = 1 }, -12),
            ("eyes-see-somebody", new Expression { Lids = 0.06f, Smile = 1.6f, Brows = 1.6f, Wide = 3.6f, Gaze = new(0.5f, 0.3f) }, -8),
        })
            set.Apart(name, RoundRoom.InBed(c =>
            {
                using (c.At(0, -48, -50))
                    c.Put(Set.Lying(Puppets.Sela.In(Pose.Standing with { LeftHand = new(-12, -84, 4), RightHand = new(12, -84, 4), Look = look, Face = face }, (k, pose) => k.CutBelow(pose.Hips.Y - 30))));
            }), BedX, Floor, BedZ, BedTurn);
    }

    protected override void Air(Scenery s) => s.Apart("sun-on-her-pillow", p => p.Later(q =>
    {
        using var ray = Paths.Parse("M1920 -40L1920 420L640 1120L-60 1120L-60 620L1100 -40Z");
        // Weaker than the ray in the room, from 0.42 down to 0.12, and with a wider blur.
        // SelaWakes brings it in slowly, between 8.7 and 11.1 seconds, while her eyes open.
        using var paint = new SKPaint { BlendMode = SKBlendMode.Plus, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 50), Shader = SKShader.CreateLinearGradient(new SKPoint(1800, 0), new SKPoint(300, 1000), [new SKColor(255, 206, 130).Fade(0.42f), new SKColor(255, 186, 110).Fade(0.12f)], SKShaderTileMode.Clamp) };
        q.Canvas.DrawPath(ray, paint);
    }));
}
