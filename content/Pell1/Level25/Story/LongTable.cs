/*
 * Stages the noon meal at which father comes home, and models the two sets it is filmed on.
 * TheLongTable stacks paintings from LongTable (the whole table) and FortyEight (its end from
 * near) in one stage, then shows, hides, shifts and scales them in named clips. Talk and film take
 * turns: a clip starts a dialogue near its end, and that dialogue calls the next clip, until the
 * last one calls script.NextPicture. In both sets y grows downwards, and whatever changes during
 * the film is a part of its own, apart from the background.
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
    /// <summary>Forty-seven plates. Then a horn that knows four notes, and all heads turn: somebody is late by seven years. It is noon.</summary>
    private SceneObject TheLongTable(Speaker[] before, Speaker[] late)
    {
        // The scale of the close view, the seconds at which father's walk begins and ends, and the
        // width of one step in the picture. The other times of the clip are counted from these, so
        // a longer walk moves what follows it as well.
        const float near = 1.7f, comes = 2.2f, stands = 5.4f, step = 70;
        var (stage, clip) = CutScene(LongTable.Ground, 4.8f);
        Music(Kit.Sound.Music.WarmHouse, fadeSeconds: 2).SetParent(stage.Object, keepPlace: false);
        var noon = stage.Framed("noon").Group("from the end of the table");
        noon.Part(LongTable.Ground);
        // What is hidden here waits for a clip to show it. TheyEat stays visible because the scene
        // opens on it, and the three states of the guests replace one another.
        var (gorilla, friends) = (noon.Part(LongTable.Gorilla).Hidden(), noon.Part(LongTable.Friends).Hidden());
        var (eat, look, here) = (noon.Part(LongTable.TheyEat), noon.Part(LongTable.TheyLookUp).Hidden(), noon.Part(LongTable.AllAreHere).Hidden());
        var father = noon.Part(LongTable.Father).Hidden();
        var both = stage.Group("the two of them").Hidden();
        both.Part(FortyEight.Ground);
        // The whole group is hidden, but MumListens and FatherWaits are not hidden within it. So
        // they are there as soon as the group appears, without a step of their own.
        var (listens, hangsUp, asks) = (both.Part(FortyEight.MumListens), both.Part(FortyEight.MumHangsUp).Hidden(), both.Part(FortyEight.MumAsks).Hidden());
        var (waits, home) = (both.Part(FortyEight.FatherWaits), both.Part(FortyEight.FatherIsHome).Hidden());

        var film = stage.Object.Get<Animator>()!;
        // Read before the four talks are added, so that first to first + 3 are their places in the
        // list. A talk put between them would shift the numbers that the clips below use.
        var first = Dialogues.dialogueList.Count;
        Talk("Table", 0, before).Calls(film.Play, "comes");
        Talk("Table", before.Length, late[0]).Calls(film.Play, "hangs up");
        Talk("Table", before.Length + 1, late[1]).Calls(film.Play, "sits down");
        Talk("Table", before.Length + 2, late[2..]).Calls(script.NextPicture);
        clip.At(4.6f, Dialogues.PlayDialogue, first);

        const int steps = 7;
        // The horn sounds at 0.1 and heads turn at 1.3. From 0.8 to 3.8 the view grows to 1.7 and
        // moves by -960 * 0.7 = -672. Father is held 490 to the side until he starts at 2.2, and
        // the friends slide in from 3 to 6. The near view appears from 6.4 to 7.1, and the talk
        // starts at 7.3, just before the clip ends at 7.4.
        var arrives = film.Clip("comes", stands + 2).At(0.1f, Sound(LastMusic.Horn).Play).Hide(eat, 1.3f).Show(look, 1.3f)
            .Scale(noon, 1, 0, 0.8f).Scale(noon, near, 0.8f, comes + 1.6f, Ease.InOutSine).Shift(noon, 0, 0, 0, 0.8f).Shift(noon, -960 * (near - 1), -130, 0.8f, comes + 1.6f, Ease.InOutSine)
            .Show(friends).Shift(friends, 640, 0, 0, comes + 0.8f).Shift(friends, 0, 0, comes + 0.8f, stands + 0.6f, Ease.OutQuad)
            .Show(father).Shift(father, steps * step, 0, 0, comes).At(stands + 0.2f, Sound(FourNotes.Clock).Play)
            .Appear(both, stands + 1, stands + 1.7f).At(stands + 1.9f, Dialogues.PlayDialogue, first + 1);
        for (var i = 0; i < steps; i++)                                     // the last ones are slow
        {
            // Each step has two halves with a rise or dip of 7 between them. The first goes from
            // 490 over 455 to 420, the last from 70 over 35 to 0, the place where he was painted.
            // The sound comes 0.05 early, and two footsteps alternate.
            var (from, until) = (At(i), At(i + 1));
            arrives.Shift(father, (steps - i - 0.5f) * step, 7, from, (from + until) / 2, Ease.OutQuad).Shift(father, (steps - i - 1) * step, 0, (from + until) / 2, until, Ease.InQuad)
                .At(until - 0.05f, Sound(i % 2 == 0 ? HouseSounds.Footstep1 : HouseSounds.Footstep2).Play);
        }

        // Each hide has a show at the same second, so mum is neither missing nor there twice. The
        // click falls on the change at 0.9, when the receiver goes down.
        film.Clip("hangs up", 3.6f).Hide(listens, 0.9f).Show(hangsUp, 0.9f).At(0.9f, Sound(InterfaceSounds.SmallClick).Play).Hide(hangsUp, 2.2f).Show(asks, 2.2f)
            .At(3.4f, Dialogues.PlayDialogue, first + 2);
        // The long table is rearranged at 1.8, while the near view still covers it; that one fades
        // from 2.2 to 3. The walking father has to go then, since AllAreHere has him on his stool.
        // Scale and shift first repeat the close view in which "comes" ended, and then the view
        // widens from 2.4 to 5.8.
        film.Clip("sits down", 11).Hide(waits, 0.3f).Show(home, 0.3f).Hide(look, 1.8f).Hide(father, 1.8f).Show(gorilla, 1.8f).Show(here, 1.8f)
            .Fade(both, 0, 2.2f, 3).Hide(both, 3).Scale(noon, near, 0, 0).Shift(noon, -960 * (near - 1), -130, 0, 0).Scale(noon, 1, 2.4f, 5.8f, Ease.InOutSine).Shift(noon, 0, 0, 2.4f, 5.8f, Ease.InOutSine)
            .At(10.8f, Dialogues.PlayDialogue, first + 3);                  // until then nobody talks into it
        return stage.Object;

        // Gives the second at which a number of steps is done: At(0) is 2.2 and At(7) is 5.4. The
        // power above 1 makes steps longer towards the end, from about 0.34 to 0.52 seconds.
        // Without the cast the division would be one of whole numbers and give 0 until the last
        // step.
        static float At(int made) => comes + (stands - comes) * MathF.Pow(made / (float)steps, 1.15f);
    }
}

/// <summary>Noon before Harrow House. Whoever was asked for something in the last three weeks sits here.</summary>
internal sealed class LongTable() : WideSet(centimetre: 2.35f, above: 13, far: 1300)
{
    /// <summary>
    /// Lawn is the height of the ground, and Top is how far the table rises above it. As y grows
    /// downwards, things on the table stand at Lawn - Top, which is 40. Behind is the depth of the
    /// far row of seats, and FortyEighth is where the empty place lies along the table.
    /// </summary>
    private const float Lawn = 118, Top = 78, Behind = -82, FortyEighth = 212;

    /// <summary>From where all this is seen.</summary>
    private static readonly Vector3 Eye = new(0, -292, 1267);

    /// <summary>
    /// Has to stand above the paintings: static initialisers run in the order of the text, and each
    /// painting below calls View. The names given to Part are the ones that Build gives to
    /// set.Apart.
    /// </summary>
    private static readonly LongTable View = new();
    public static Painting Ground { get; } = View.Background("long-table");
    public static Painting TheyEat { get; } = View.Part("everybody-eats");
    public static Painting TheyLookUp { get; } = View.Part("everybody-looks-up");
    public static Painting AllAreHere { get; } = View.Part("everybody-is-here");
    public static Painting Father { get; } = View.Part("father-is-home-by-noon");
    public static Painting Gorilla { get; } = View.Part("gorilla-at-noon");
    public static Painting Friends { get; } = View.Part("friends-who-had-to-greet-everybody");

    private static readonly Material Cloth = new(new(214, 212, 204), Grain.Cloth, 1, 0.6f) { IsMatt = true }, Grass = new(new(112, 148, 92), Grain.Cloth, 1, 1.2f) { IsMatt = true },
        Boards = new(new(128, 144, 166), Grain.Wood, 1, 0.6f) { IsMatt = true }, Trim = new(new(208, 210, 208), Grain.Wood, 1, 0.4f), Door = new(new(70, 126, 124), Grain.Wood, 1, 0.5f),
        Slate = new(new(84, 92, 134), Grain.Stone, 1, 0.5f) { IsMatt = true }, Pane = new(new(120, 160, 196), Grain.None, 1, 0, 0.8f);

    protected override Finish Finish { get; } = new(new SKColor(70, 56, 100), Contrast: 0.14f, Bloom: 0.4f, Corners: 0.3f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(176, 186, 206), new(142, 132, 132));
        s.Lamp(620, -1500, 2200, new(255, 232, 190), 1.25f, reach: 7000, size: 240);
        s.OnBack(p =>
        {
            // Painted from far to near. The sea comes last and so lies over the foot of the ridge.
            p.Blend(new SKRect(0, 0, 1920, 640), new(84, 152, 210), new(150, 198, 226), new(222, 232, 228), new(214, 226, 226));
            p.Clouds(new SKRect(0, 60, 1920, 260), 12, new(255, 252, 244, 110), 360, p.Dice(Whole, 5));
            Ridge(p, new(134, 160, 186), new(170, 194, 204), 420, (900, 400), (1160, 310), (1380, 170), (1560, 240), (1960, 330));
            Lit(p, Whole, 0.9f);
            p.FeltSea(new SKRect(700, 392, 1940, 640), new(96, 158, 182), new(48, 108, 146), 5);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 30;
        set.Shape(c =>
        {
            // Eleven strips in two shades of green. Each is 93 deep but they are 92 apart, so they
            // overlap by 1 and no gap opens. Their upper side is at Lawn, as the centre lies 10
            // below it and they are 20 thick.
            for (var i = 0; i < 11; i++)
                c.Block(Grass.Lit(i % 2 * 0.03f), new(0, Lawn + 10, 466 - i * 92), new(1500, 20, 93), 3);
        });
        set.Put(House, -210, Lawn, -420, 8);
        set.Put(Machines.Lighthouse, 330, Lawn + 36, -620, 0, scale: 2.2f);
        set.Put(Giraffe.Standing, 98, Lawn, -470, 20, scale: 0.8f);
        set.Put(Elephant.In(Elephant.Waving(0)), 136, Lawn, -330, -16, scale: 0.78f);
        Laid(set);

        // The stool belongs to the background, so the empty place is seen from the beginning. Sits
        // adds no stool; father takes this one in "everybody-is-here".
        set.Put(Furniture.Stool, FortyEighth, Lawn, Behind);
        set.Put(Puppets.Cook.In(Pose.Standing with { LeftHand = new(-14, -104, 30), RightHand = new(14, -104, 30), Grip = 0.5f, Face = Feeling.Glad }, (c, _) =>
        {
            using var soup = c.At(0, -104, 40, scale: 1.5f);
            c.Put(Finds.Pot);
        }), -180, Lawn, -250, 6);
        set.Put(Puppets.QuorlPoursCoffee, -288, Lawn, -150, 10);
        set.Put(Bear.In(Bear.Blissful with { HasRosette = true }), -420, Lawn, -160, 24, scale: 0.9f);

        // Before it, where one is seen from behind.
        FromBehind(set, Puppets.Guard, -330);
        FromBehind(set, Puppets.Pim, -262, high: 16);
        FromBehind(set, Puppets.RemovalMan, -186);
        // Lawn - Top puts these two on the table itself, while the dog and the goat after them
        // stand on the grass.
        set.Put(ButtonTheMonkey.Sitting(), -46, Lawn - Top, 22, 10, scale: 0.9f);
        set.Put(Animals.Inspector, 74, Lawn - Top, 18, -20, scale: 0.8f);
        set.Put(Dog.Biscuit.Sitting, -60, Lawn, 130, 150);
        set.Put(Animals.Goat, 80, Lawn, 136, -60, scale: 0.9f);

        // The part stands at 0, 0, 0 because Guests and mum are placed in the coordinates of the
        // set. Here the guests keep their own look and face. Mum stands at -18, in the gap that
        // Guests leaves between Oriska at -82 and Velmira at 44.
        set.Apart("everybody-eats", new(c =>
        {
            Guests(c, (_, look, own) => (look, own));
            using var mum = c.At(-18, Lawn, -92, 4);
            c.Put(Puppets.Mum.In(Puppets.Mum.Own with { Look = 2, Face = Feeling.Glad }));
        }), 0, 0, 0);
        set.Apart("everybody-looks-up", new(c =>
        {
            // Heads turn by 52 + x * 0.03, from about 41 at the left end to about 57 for Maltrave.
            // The three to the right of 0 are surprised; the others turn too, but keep their
            // faces.
            Guests(c, (x, _, own) => (52 + x * 0.03f, x > 0 ? Feeling.Surprised : own));
            using var mum = c.At(-18, Lawn, -92, 4);
            c.Put(Puppets.Mum.In(Puppets.Mum.Own with { Look = -6, Face = Feeling.Surprised }));
        }), 0, 0, 0);
        set.Apart("everybody-is-here", new(c =>
        {
            // Guests to the right of -100, from Oriska on, now look towards the forty-eighth
            // place. Those further left go back to their own look, as while they ate.
            Guests(c, (x, look, own) => (x > -100 ? 34 : look, own));
            using (c.At(FortyEighth + 28, Lawn, -116, -14))
                c.Put(Puppets.MumHasTime.In(Pose.Standing with { LeftHand = new(-16, -112, 26), RightHand = new(18, -98, 24), Look = -24, Nod = 8, Face = Feeling.Glad }));
            Sits(c, Puppets.Father, FortyEighth, -10, SevenCardsInHisHat, face: IsHome);
        }), 0, 0, 0);
        // This is where the walk ends: the film shifts the part from 490 to 0, measured from here.
        // Moving him here moves the whole walk.
        set.Apart("father-is-home-by-noon", Puppets.Father.In(Pose.Walking with { LeftHand = new(-8, -106, 24), RightHand = new(10, -104, 22), Grip = 0.7f, Look = -10, Face = Hopes }, SevenCardsInHisHat), 296, Lawn, 34, -52);
        set.Apart("gorilla-at-noon", Kit.Gorilla.WithNightLight, 384, Lawn, -400, -20, scale: 0.86f);
        set.Apart("friends-who-had-to-greet-everybody", new(c =>
        {
            using (c.At(390, Lawn, 20, -36))
                c.Put(Puppets.DorricWith(rat: false).In(Pose.Walking with { LeftHand = new(-24, -118, 16), RightHand = new(20, -78, -10), Look = -12, Face = Feeling.Glad }));
            using (c.At(364, Lawn, -170, 14, scale: 0.9f))
                c.Put(TubOnWheels.OnTheRoad);
            using (c.At(246, Lawn - Top, 20, -30, scale: 0.8f))           // he has flown ahead
                c.Put(CoralBird.WingsOpen);
        }), 0, 0, 0);
    }

    /// <summary>It may have been too long.</summary>
    public static Expression Hopes { get; } = new() { Brows = 1.8f, Frown = -2.2f, Lids = 0.05f, Smile = 1.2f, Wide = 3.4f };

    /// <summary>It wasn't.</summary>
    public static Expression IsHome { get; } = new() { Brows = 1.4f, Frown = -1.4f, Lids = 0.16f, Cheeks = 0.34f, Smile = 2.6f, Wide = 4.6f, Tilt = 5 };

    // How one is glad at a table: each in his own way.
    private static readonly Expression
        Smiles = new() { Brows = 0.8f, Cheeks = 0.25f, Smile = 2.6f, Wide = 4.4f, Tilt = 4 }, Smirks = new() { Brows = 0.9f, Lids = 0.34f, Smile = 1.3f, Wide = 2.8f, Tilt = -5 },
        Enjoys = new() { Brows = 0.8f, Lids = 1, Smile = 1.8f, Wide = 3, Nod = 4 }, Laughs = new() { Brows = 1.4f, Lids = 0.5f, Cheeks = 0.5f, Smile = 2.8f, Wide = 4.8f, Gape = 4.2f, Nod = -12 },
        Marvels = new() { Brows = 2, Smile = 0.8f, Wide = 2, Gape = 1.8f };

    /// <summary>Behind the table, from the left.</summary>
    /// <param name="how">From somebody's place, where he would look, and with what face: what he does now.</param>
    private static void Guests(Clay c, Func<float, float, Expression, (float Look, Expression Face)> how)
    {
        // In each row: who, where along the table, where he looks by himself, how far he is
        // raised, his face and what he holds, or null for nothing. From -372 to -82 the seats are
        // 58 apart, like the plates in Laid.
        foreach (var (who, x, own, high, mood, holds) in new (Puppet, float, float, float, Expression, Action<Clay>?)[]
        {
            (Puppets.Watchman, -372, 14, 0, Smiles, k => k.Put(Finds.Magnifier)), (Puppets.MissQuill, -314, -10, 0, Smirks, Page), (Puppets.Ilo, -256, 8, 0, Enjoys, null), (Puppets.Driver, -198, 14, 0, Laughs, k => k.Put(Finds.Trumpet)),
            (Puppets.Grandfather, -140, -8, 0, Enjoys, k => k.Put(Finds.AlarmClock)), (Puppets.Oriska, -82, 12, 0, Smiles, null), (Puppets.Velmira, 44, 14, 0, Feeling.Glad, null), (Puppets.Sela, 98, 4, 14, Marvels, null),
            (Puppets.Maltrave, 154, -16, 0, Smirks, k => k.Put(Finds.Mug)),
        })
        {
            // The caller decides look and face from the place and the two defaults, so that the
            // three states of the table share one list of guests and nobody changes his seat
            // between them.
            var (look, face) = how(x, own, mood);
            Sits(c, who, x, look, (k, pose) =>
            {
                // The thing follows the right hand of the pose, a little beside and before it, so
                // a changed pose in Sits takes it along.
                using var there = k.At(pose.RightHand.X + 4, pose.RightHand.Y + 4, pose.RightHand.Z + 6, 0, 0, 0, 1.2f);
                holds?.Invoke(k);
            }, high, face);
        }
    }

    /// <summary>Eleven, and seven that somebody has kept.</summary>
    public static Sculpture EighteenCandles(bool areLit) => new(c =>
    {
        // The same flag chooses the cake and the flames below, so old and new candles are lit or
        // unlit together.
        c.Put(areLit ? CableCabin.CakeAlight : CableCabin.Cake);
        for (var i = 0; i < 7; i++)
        {
            // Seven places on a circle with a radius of 4.6, about 51 degrees apart. The first has
            // sine 0 and cosine 1 and so stands at the front.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
            c.Rod(Makings.Glaze(new(214, 60, 60)), 0.62f, 0.55f, 0, new(sin * 4.6f, -10, cos * 4.6f), new(sin * 4.6f, -21, cos * 4.6f));
            if (areLit)
                c.Ball(new(new(255, 214, 120), Grain.None) { Glow = 0.9f }, new(sin * 4.6f, -23.8f, cos * 4.6f), new Vector3(0.9f, 1.9f, 0.9f));
        }
    });

    private static void Sits(Clay c, Puppet who, float x, float look, Action<Clay, Pose> with, float high = 0, Expression? face = null)
    {
        // Raising somebody means subtracting high, since y grows downwards. The turn depends on
        // the seat: about 11 degrees at -372 and about -6 at 212, so the two ends are turned
        // opposite ways.
        using var place = c.At(x, Lawn - high, Behind, x * -0.03f);
        c.Put(who.In(Pose.Sitting with { IsLeaning = false, Lean = 4, Hips = new(0, -52, 0), LeftHand = new(-15, -84, 34), RightHand = new(10, -84, 36), Look = look, Face = face ?? Feeling.Glad }, with));
    }

    private static void FromBehind(Set set, Puppet who, float x, float high = 0)
    {
        // Turned by 180 at the near side of the table. The look changes its sign with the side of
        // the table, so -330 gives -20.
        set.Put(who.In(Pose.Sitting with { IsLeaning = false, Lean = 4, Hips = new(0, -52, 0), LeftHand = new(-15, -84, 34), RightHand = new(15, -84, 34), Look = x > 0 ? 20 : -20 }), x, Lawn - high, 92, 180);
        // The stool stays on the lawn even if the guest is raised by high.
        set.Put(Furniture.Stool, x, Lawn, 92);
    }

    private static void Page(Clay c)
    {
        using var sheet = c.At(0, -12, 2, 0, 20, 8);
        // Drawn around the holder's hand, since Guests has set the place before it calls this. The
        // paper is 0.8 thick, so its face is at 0.4, and the figure at 0.6 stands out from it.
        c.Block(Makings.Paper, default, new(15, 20, 0.8f), 0.3f);
        c.Raise(Makings.Dark, "4", new(0, 0, 0.6f), 10, 0.4f);
    }

    /// <summary>They were delivered by hand.</summary>
    public static void SevenCardsInHisHat(Clay c, Pose pose)
    {
        // The cards fan out from -27 to 27 degrees around the fourth, which stands highest; the
        // outer ones sit 4.8 lower. The 3 and the 27 fit seven cards, and another count would push
        // the fan off the middle. The neck of the pose is the starting point, so the cards go
        // wherever the hat goes.
        for (var i = 0; i < BirthdayCards.Count; i++)
            using (c.At(pose.Neck.X - 14 + i * 4.6f, pose.Neck.Y - 44 - MathF.Abs(i - 3) * -1.6f, pose.Neck.Z + 15, 0, 6, i * 9 - 27, 0.5f))
                c.Put(BirthdayCards.All[i]);
    }

    private static void Laid(Set set)
    {
        const float left = -640, right = 262;
        set.Shape(c =>
        {
            // The centre is 3 below Lawn - Top and the cloth is 6 thick, so its upper side is
            // exactly where plates and food are set down.
            c.Block(Cloth, new((left + right) / 2, Lawn - Top + 3, 0), new(right - left, 6, 96), 2);
            // The folds are rods 13 apart. Their lower ends shift by -1, 0 or 1 and lie at 47 or
            // 51 in depth, which makes the hem uneven. It ends 21 above the lawn, so the legs of
            // the table show below it.
            for (var (i, x) = (0, left + 6); x < right; i++, x += 13)                            // it hangs down in folds
                c.Rod(Cloth, 7, 7.6f, i == 0 ? 0 : 5, new(x, Lawn - Top + 6, 45), new(x + i % 3 - 1, Lawn - Top + 57, 47 + i % 2 * 4));
            foreach (var x in new[] { -400f, -230, -60, 110, 240 })
                c.Rod(Makings.Oak, 4, 4, 0, new(x, Lawn - Top, 30), new(x, Lawn, 34));
            SKColor[] colours = [new(112, 150, 206), new(232, 184, 66), new(186, 70, 66), new(126, 84, 172), new(70, 176, 172), new(122, 166, 62), new(226, 124, 52), new(214, 96, 116)];
            for (var i = 0; i < 24; i++)
            {
                // Twelve pairs, 58 apart from -392 to 246: an even i lies on the far side and an
                // odd one on the near side.
                using var plate = c.At(-392 + i / 2 * 58, Lawn - Top, i % 2 == 0 ? -28 : 28);
                // Steps of 3 through eight colours meet all eight before one returns: 0, 3, 6, 1,
                // 4, 7, 2, 5. Neighbours therefore differ.
                c.Turned(Makings.Glaze(colours[i * 3 % 8]), "M0 0L7 0L12 -2L12 -3L7 -1.4L0 -1.4Z", 0.3f);
                // One plate in three stays empty, so 16 of the 24 have something on them.
                if (i % 3 != 1)
                    c.Block(Makings.Glaze(new(214, 164, 96)), new(0, -3.6f, 0), new(9, 4, 7), 1.4f);
            }
            for (var i = 0; i < 19; i++)                                                         // lanterns that nobody needs at noon
            {
                // The cord hangs in arcs of seven lanterns: it is at -136 for i = 0 and sinks to
                // -118 for i = 3. The end of a piece uses the same formula with i + 1, so it meets
                // the start of the next.
                Vector3 from = new(i * 56 - 430, -118 - MathF.Abs(i % 7 - 3) * 6, -150), to = new(from.X + 56, -118 - MathF.Abs((i + 1) % 7 - 3) * 6, -150);
                // Enlarging a piece from the eye moves it back along the line of sight, so it
                // looks the same but lies deeper. For i = 9 the depth goes from -150 to about
                // -660, behind the giraffe at -470.
                using (c.At(Eye.X, Eye.Y, Eye.Z, scale: i == 9 ? 1.36f : 1))                     // one piece leads behind the giraffe's neck
                    c.Rod(Makings.Dark, 0.8f, 0.8f, 0, from - Eye, to - Eye);
                c.Ball(Makings.Glaze(colours[i % 8]), from + new Vector3(0, 12, 0), new Vector3(10, 11, 10));
            }
        });
        foreach (var (thing, x, z, size) in new[] { (Finds.Teapot, -290f, 0f, 1.4f), (Finds.CakeStand, -112, 0, 1.3f), (Finds.Loaf, -226, 4, 1.3f), (Finds.Honey, 20, -4, 1.2f), (Finds.SugarBowl, 128, 0, 1.4f), (Finds.Lemonade, 186, -6, 1.4f), (Finds.Soup, -350, 4, 1.4f),
            (Finds.TapeMeasure, 160, 22, 1.2f), (Finds.Thread, 178, 26, 1.2f) })
            set.Put(thing, x, Lawn - Top, z, 14, scale: size);
        set.Put(EighteenCandles(areLit: true), 66, Lawn - Top, -12, scale: 1.4f);
    }

    /// <summary>Grey-blue boards, a teal door with too many locks, and it stands open.</summary>
    private static Sculpture House { get; } = new(c =>
    {
        // Boards are 21.4 high in rows of 22 and 171 wide in columns of 172, which leaves thin
        // joints. The remainder by 7 spreads the shade from -0.06 to 0.06 without chance, so the
        // house comes out the same each time.
        for (var row = 0; row < 15; row++)
            for (var i = 0; i < 3; i++)
                c.Block(Boards.Lit((row * 5 + i * 3) % 7 * 0.02f - 0.06f), new(i * 172 - 172, -12 - row * 22, 0), new(171, 21.4f, 240), 1.4f);
        using (c.At(0, -326, 0))
            c.Cut(Slate, "M-286 6L0 -176L286 6Z", 270, 3);
        // Each row of slates is 17 higher and 54 narrower than the one below, close to the slope
        // of the gable, which loses 572 in width over a height of 182.
        for (var i = 0; i < 9; i++)
            c.Block(Slate.Lit(i % 2 * 0.05f), new(0, -344 - i * 17, 124 + 14), new(520 - i * 54, 17, 6), 2);
        foreach (var side in AnimalParts.Sides)
            c.Block(Trim, new(side * 262, -166, 108), new(18, 330, 34), 2);
        c.Block(Material.Brick, new(150, -470, 0), new(44, 100, 44), 3);
        // Two windows below and three above, as the door takes the middle of the ground floor.
        // Frame, pane and bars lie at 120, 124 and 128, so each stands out before the last.
        foreach (var (x, y) in new[] { (-170f, -96f), (170, -96), (-170, -246), (0, -246), (170, -246) })
        {
            c.Block(Trim, new(x, y, 120), new(86, 106, 10), 2);
            c.Block(Pane, new(x, y, 124), new(70, 90, 6), 1);
            c.Block(Trim, new(x, y, 128), new(5, 90, 4), 1);
            c.Block(Trim, new(x, y, 128), new(70, 5, 4), 1);
        }
        c.Block(Trim, new(0, -104, 120), new(116, 214, 12), 2);
        c.Block(new(new(255, 206, 130), Grain.None) { Glow = 0.3f }, new(0, -102, 124), new(96, 200, 6), 1);
        // The place is the hinge, and the door's centre lies 48 away from it. That is why the -70
        // degrees swing it open around its edge and not around its middle.
        using (c.At(-48, -102, 128, -70))
        {
            c.Block(Door, new(48, 0, 0), new(94, 200, 6), 2);
            foreach (var y in new[] { -50f, -24, 6, 34 })
                c.Ball(Makings.Brass, new(84, y, 4), 5);
        }
        c.Block(Slate, new(0, -222, 160), new(170, 10, 90), 3);
        foreach (var side in AnimalParts.Sides)
            c.Block(Trim, new(side * 76, -110, 196), new(9, 218, 9), 2);
    });
}

/// <summary>The end of the table from near: a plate that has waited for seven years, and the two who know it.</summary>
internal sealed class FortyEight() : WideSet(centimetre: 5.4f, above: 5, far: 620)
{
    /// <summary>
    /// The lawn has another height than in LongTable, so the table top is at 26 here. Numbers can't
    /// be carried from one set to the other.
    /// </summary>
    private const float Lawn = 104, Top = 78;

    private static readonly FortyEight View = new();
    public static Painting Ground { get; } = View.Background("plate-forty-eight");
    public static Painting MumListens { get; } = View.Part("mum-with-the-receiver");
    public static Painting MumHangsUp { get; } = View.Part("mum-puts-it-down");
    public static Painting MumAsks { get; } = View.Part("mum-has-both-hands-free");
    public static Painting FatherWaits { get; } = View.Part("father-before-his-plate");
    public static Painting FatherIsHome { get; } = View.Part("father-has-not-eaten");

    private static readonly Material Cloth = new(new(214, 212, 204), Grain.Cloth, 1, 0.6f) { IsMatt = true };

    protected override Finish Finish { get; } = new(new SKColor(70, 56, 100), Contrast: 0.14f, Bloom: 0.45f, Corners: 0.4f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(166, 176, 200), new(138, 126, 130));
        s.Lamp(420, -900, 1700, new(255, 230, 186), 1.2f, reach: 6000, size: 240);
        s.OnBack(p =>
        {
            // The background is the finished painting of the long table, enlarged and blurred, so
            // a change there shows here too. Mum and father are parts there and not in Ground, so
            // neither is seen a second time behind the near figures.
            p.Blurred(LongTable.Ground, -1900, -430, 2.3f, 16);
            p.Fill(Whole, new SKColor(70, 70, 120).Fade(0.3f));
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 20;
        set.Shape(c =>
        {
            c.Block(Cloth, new(-110, Lawn - Top + 3, 20), new(280, 6, 90), 2);
            // The same folds as on the long table, finer for the near view: 9 apart, from -244 as
            // far as the edge of the cloth at 30.
            for (var (i, x) = (0, -244f); x < 28; i++, x += 9)                // it falls in folds
                c.Rod(Cloth, 3.4f, 5.4f, i == 0 ? 0 : 5, new(x, Lawn - Top + 5, 62), new(x + i % 3 - 1, Lawn - Top + 48, 64 + i % 2 * 3));
            using (c.At(-2, Lawn - Top, 34))
            {
                c.Turned(Makings.Glaze(new(112, 150, 206)), "M0 0L8 0L15 -2.4L15 -3.4L8 -1.6L0 -1.6Z", 0.3f);
                c.Block(Makings.Glaze(new(214, 164, 96)), new(0, -4.4f, 0), new(12, 5, 9), 1.6f);
            }
            // The card stands before the plate, at depth 56 against 34. Its centre is half its
            // height above the table, so the lower edge rests on the cloth.
            using (c.At(2, Lawn - Top, 56, 0, -14))
            {
                c.Block(Makings.Paper, new(0, -7, 0), new(19, 14, 0.8f), 0.3f);
                c.Raise(Makings.Dark, "48", new(0, -7, 0.6f), 11, 1);
            }
        });
        set.Put(Finds.Teapot, -150, Lawn - Top, 24, 20, scale: 1.2f);
        set.Put(Finds.Loaf, -112, Lawn - Top, 40, -10, scale: 1.2f);
        set.Put(TubOnWheels.OnTheRoad, 176, Lawn, -210, 10, scale: 0.9f);

        // The three pictures of mum share this place, because the film swaps one for another
        // without a fade. The last one stands just 8 further to the right.
        var (x, z) = (-50f, -44f);
        set.Apart("mum-with-the-receiver", Puppets.Mum.In(Puppets.Mum.Own with { Look = -6, Face = Feeling.Surprised }), x, Lawn, z, 2);
        set.Apart("mum-puts-it-down", new(c =>
        {
            using (c.At(x, Lawn, z, 22))
                c.Put(Puppets.MumHasTime.In(Pose.Standing with { Lean = 6, LeftHand = new(-28, -105, 35), LeftGrip = 0.6f, RightHand = new(16, -96, 24), Look = 34, Nod = 2, Face = LongTable.Hopes }));
            Telephone(c);
        }), 0, 0, 0);
        set.Apart("mum-has-both-hands-free", new(c =>
        {
            using (c.At(x + 8, Lawn, z, 40))
                c.Put(Puppets.MumHasTime.In(Pose.Standing with { Lean = 5, LeftHand = new(-10, -118, 42), RightHand = new(16, -122, 44), Grip = 0.1f, Look = 16, Nod = -4, Face = LongTable.IsHome }));
            Telephone(c);
        }), 0, 0, 0);
        // One pose for both pictures of father, at the same place and turn. The second changes
        // hands, grip, nod and face and nothing else, so he doesn't jump when the film swaps them.
        var stands = Pose.Standing with { LeftHand = new(-11, -104, 22), RightHand = new(8, -101, 23), Grip = 0.7f, Look = -14, Nod = 4, Face = LongTable.Hopes };
        set.Apart("father-before-his-plate", Puppets.Father.In(stands, LongTable.SevenCardsInHisHat), 78, Lawn, -10, -42);
        set.Apart("father-has-not-eaten", Puppets.Father.In(stands with { LeftHand = new(-14, -112, 40), RightHand = new(14, -116, 36), Grip = 0.1f, Nod = 0, Face = LongTable.IsHome }, LongTable.SevenCardsInHisHat), 78, Lawn, -10, -42);
    }

    private static void Telephone(Clay c)
    {
        // The telephone is put into the two later pictures of mum and not into the background, so
        // it comes into view on the table at the moment she hangs up.
        using var place = c.At(-62, Lawn - Top, 0, 14, scale: 1.1f);
        c.Put(Puppets.MumsTelephone);
    }
}
