using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>Forty-seven plates, and then somebody who is late by seven years. It is noon.</summary>
    private SceneObject TheLongTable(Speaker[] before, Speaker[] late)
    {
        const float comes = 3.4f;
        var (stage, clip) = CutScene(LongTable.Ground, 2.6f);
        Music(Kit.Sound.Music.WarmHouse, fadeSeconds: 2).SetParent(stage.Object, keepPlace: false);
        var father = stage.Framed("somebody who is late").Part(LongTable.Father).Hidden();
        var film = stage.Object.Get<Animator>()!;
        Talk("Table", 0, before).Calls(film.Play, "comes");
        clip.At(2.4f, Dialogues.PlayDialogue, Dialogues.dialogueList.Count - 1);
        Talk("Table", before.Length, late[0]).Calls(film.Play, "near");
        Talk("Table", before.Length + 1, late[1..]).Calls(script.NextPicture);
        var near = stage.Part(HomeByNoon.Ground).Hidden();
        film.Clip("near", 2.6f).Appear(near, 0, 1).Scale(near, 1.12f, 0, 0).Scale(near, 1, 0, 2.6f, Ease.OutQuad).At(0.3f, Sound(HouseSounds.Cloth).Play).At(2.4f, Dialogues.PlayDialogue, Dialogues.dialogueList.Count - 1);
        film.Clip("comes", comes + 0.6f).Show(father).Shift(father, 520, 0, 0, 0).Shift(father, 0, 0, 0, comes, Ease.OutQuad).At(0.1f, Sound(HouseSounds.GearTurns).Play)
            .At(0.8f, Sound(HouseSounds.Footstep1).Play).At(1.5f, Sound(HouseSounds.Footstep2).Play).At(2.2f, Sound(HouseSounds.Footstep1).Play).At(comes, Sound(FourNotes.Clock).Play)
            .At(comes + 0.5f, Dialogues.PlayDialogue, Dialogues.dialogueList.Count - 2);
        return stage.Object;
    }
}

/// <summary>Noon before Harrow House. Whoever was asked for something in the last three weeks sits here.</summary>
internal sealed class LongTable() : WideSet(centimetre: 2.35f, above: 13, far: 1300)
{
    private const float Lawn = 168, Top = 78;

    private static readonly LongTable View = new();
    public static Painting Ground { get; } = View.Background("long-table");
    public static Painting Father { get; } = View.Part("father-is-home-by-noon");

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
            for (var i = 0; i < 8; i++)
                c.Block(Grass.Lit(i % 2 * 0.03f), new(0, Lawn + 10, 190 - i * 92), new(1500, 20, 93), 3);
        });
        set.Put(House, -210, Lawn, -420, 8);
        set.Put(Machines.Lighthouse, 330, Lawn + 36, -620, 0, scale: 2.5f);
        set.Put(Giraffe.Standing, 86, Lawn, -470, 20, scale: 0.9f);
        set.Put(Elephant.In(Elephant.Waving(0)), 136, Lawn, -330, -16, scale: 0.78f);
        Laid(set);

        // Behind the table, from the left.
        Sits(set, Puppets.Watchman, -372, 14, c => c.Put(Finds.Magnifier));
        Sits(set, Puppets.MissQuill, -314, -10, Page);
        Sits(set, Puppets.Ilo, -256, 8);
        Sits(set, Puppets.Driver, -198, 14, c => c.Put(Finds.Trumpet));
        Sits(set, Puppets.Grandfather, -140, -8, c => c.Put(Finds.AlarmClock));
        Sits(set, Puppets.Oriska, -82, 12);
        set.Put(Puppets.Mum.In(Pose.Standing with { LeftHand = new(-25, -92, 22), RightHand = new(24, -106, 30), Grip = 0.4f, Look = 12, Face = Feeling.Glad }), -18, Lawn, -92, 4);
        Sits(set, Puppets.Velmira, 44, 14);
        Sits(set, Puppets.Sela, 98, 4, high: 14);
        Sits(set, Puppets.Maltrave, 154, -16, c => c.Put(Finds.Mug));
        set.Put(Furniture.Stool, 212, Lawn, -82);                                              // number 48 is still on the road
        set.Put(Puppets.Cook.In(Pose.Standing with { LeftHand = new(-14, -104, 30), RightHand = new(14, -104, 30), Grip = 0.5f, Face = Feeling.Glad }, (c, _) =>
        {
            using var soup = c.At(0, -104, 40, scale: 1.5f);
            c.Put(Finds.Pot);
        }), -198, Lawn, -250, 6);
        set.Put(Puppets.QuorlPoursCoffee, 270, Lawn, -120, -24);
        set.Put(Bear.In(Bear.Blissful with { HasRosette = true }), -420, Lawn, -160, 24, scale: 0.9f);

        // Before it, where one is seen from behind.
        FromBehind(set, Puppets.Guard, -330);
        FromBehind(set, Puppets.Pim, -262, high: 16);
        FromBehind(set, Puppets.RemovalMan, 182);
        set.Put(ButtonTheMonkey.Sitting(), -46, Lawn - Top, 22, 10, scale: 0.9f);
        set.Put(Animals.Inspector, 74, Lawn - Top, 18, -20, scale: 0.8f);
        set.Put(Dog.Biscuit.Sitting, -60, Lawn, 130, 150);
        set.Put(Animals.Goat, 80, Lawn, 136, -60, scale: 0.9f);

        set.Apart("father-is-home-by-noon", new(c =>
        {
            using (c.At(300, Lawn, 30, -50))
                c.Put(Puppets.Father.In(Pose.Walking with { LeftHand = new(-26, -96, 20), RightHand = new(22, -78, -10), Look = -10, Face = Feeling.Glad }, SevenCardsInHisHat));
            using (c.At(338, Lawn, -20, -40))
                c.Put(Puppets.Dorric.In(Pose.Walking with { LeftHand = new(-24, -118, 16), RightHand = new(20, -78, -10), Look = -12, Face = Feeling.Glad }));
            using (c.At(388, Lawn, 66, 14, scale: 0.9f))
                c.Put(TubOnWheels.OnTheRoad);
            using (c.At(356, Lawn, -100, -30, scale: 0.9f))
                c.Put(Gorilla.WithNightLight);
            using (c.At(342, Lawn - 232, -60, -30, scale: 0.66f))
                c.Put(CoralBird.WingsOpen);
        }), 0, 0, 0);
    }

    /// <summary>Eleven, and seven that somebody has kept.</summary>
    public static Sculpture EighteenCandles(bool areLit) => new(c =>
    {
        c.Put(areLit ? CableCabin.CakeAlight : CableCabin.Cake);
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
            c.Rod(Makings.Glaze(new(214, 60, 60)), 0.62f, 0.55f, 0, new(sin * 4.6f, -10, cos * 4.6f), new(sin * 4.6f, -21, cos * 4.6f));
            if (areLit)
                c.Ball(new(new(255, 214, 120), Grain.None) { Glow = 0.9f }, new(sin * 4.6f, -23.8f, cos * 4.6f), new Vector3(0.9f, 1.9f, 0.9f));
        }
    });

    private static void Sits(Set set, Puppet who, float x, float look, Action<Clay>? with = null, float high = 0)
    {
        var hand = new Vector3(10, -84, 36);
        set.Put(who.In(Pose.Sitting with { IsLeaning = false, Lean = 4, Hips = new(0, -52, 0), LeftHand = new(-15, -84, 34), RightHand = hand, Look = look, Face = Feeling.Glad }, (c, _) =>
        {
            if (with is null)
                return;
            using var there = c.At(hand.X + 4, hand.Y + 4, hand.Z + 6, 0, 0, 0, 1.2f);
            with(c);
        }), x, Lawn - high, -82, x * -0.03f);
    }

    private static void FromBehind(Set set, Puppet who, float x, float high = 0)
    {
        set.Put(who.In(Pose.Sitting with { IsLeaning = false, Lean = 4, Hips = new(0, -52, 0), LeftHand = new(-15, -84, 34), RightHand = new(15, -84, 34), Look = x > 0 ? 20 : -20 }), x, Lawn - high, 92, 180);
        set.Put(Furniture.Stool, x, Lawn, 92);
    }

    private static void Page(Clay c)
    {
        using var sheet = c.At(0, -12, 2, 0, 20, 8);
        c.Block(Makings.Paper, default, new(15, 20, 0.8f), 0.3f);
        c.Raise(Makings.Dark, "4", new(0, 0, 0.6f), 10, 0.4f);
    }

    /// <summary>They were delivered by hand.</summary>
    internal static void SevenCardsInHisHat(Clay c, Pose pose)
    {
        for (var i = 0; i < BirthdayCards.Count; i++)
            using (c.At(pose.Neck.X - 14 + i * 4.6f, pose.Neck.Y - 44 - MathF.Abs(i - 3) * -1.6f, pose.Neck.Z + 15, 0, 6, i * 9 - 27, 0.5f))
                c.Put(BirthdayCards.All[i]);
    }

    private static void Laid(Set set)
    {
        const float left = -640, right = 262;
        set.Shape(c =>
        {
            c.Block(Cloth, new((left + right) / 2, Lawn - Top + 3, 0), new(right - left, 6, 96), 2);
            for (var x = left + 20; x < right; x += 22)                                          // it hangs down in folds
                c.Block(Cloth.Lit((int)x / 22 % 2 * 0.05f - 0.06f), new(x, Lawn - Top + 20, 48), new(21.6f, 34, 3 + (int)x / 22 % 2 * 2), 1.4f);
            foreach (var x in new[] { -400f, -230, -60, 110, 240 })
                c.Rod(Makings.Oak, 4, 4, 0, new(x, Lawn - Top, 30), new(x, Lawn, 34));
            SKColor[] colours = [new(112, 150, 206), new(232, 184, 66), new(186, 70, 66), new(126, 84, 172), new(70, 176, 172), new(122, 166, 62), new(226, 124, 52), new(214, 96, 116)];
            for (var i = 0; i < 24; i++)
            {
                using var plate = c.At(-392 + i / 2 * 58, Lawn - Top, i % 2 == 0 ? -28 : 28);
                c.Turned(Makings.Glaze(colours[i * 3 % 8]), "M0 0L7 0L12 -2L12 -3L7 -1.4L0 -1.4Z", 0.3f);
                if (i % 3 != 1)
                    c.Block(Makings.Glaze(new(214, 164, 96)), new(0, -3.6f, 0), new(9, 4, 7), 1.4f);
            }
            for (var i = 0; i < 19; i++)                                                         // lanterns that nobody needs at noon
            {
                var x = -430 + i * 56f;
                c.Rod(Makings.Dark, 0.8f, 0.8f, 0, new(x, -118 + MathF.Abs(i % 7 - 3) * -6, -150), new(x + 56, -118 + MathF.Abs((i + 1) % 7 - 3) * -6, -150));
                c.Ball(Makings.Glaze(colours[i % 8]), new(x, -106 + MathF.Abs(i % 7 - 3) * -6, -150), new Vector3(10, 11, 10));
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
        for (var row = 0; row < 15; row++)
            for (var i = 0; i < 3; i++)
                c.Block(Boards.Lit((row * 5 + i * 3) % 7 * 0.02f - 0.06f), new(i * 172 - 172, -12 - row * 22, 0), new(171, 21.4f, 240), 1.4f);
        using (c.At(0, -326, 0))
            c.Cut(Slate, "M-286 6L0 -176L286 6Z", 270, 3);
        for (var i = 0; i < 9; i++)
            c.Block(Slate.Lit(i % 2 * 0.05f), new(0, -344 - i * 17, 124 + 14), new(520 - i * 54, 17, 6), 2);
        foreach (var side in AnimalParts.Sides)
            c.Block(Trim, new(side * 262, -166, 108), new(18, 330, 34), 2);
        c.Block(Material.Brick, new(150, -470, 0), new(44, 100, 44), 3);
        foreach (var (x, y) in new[] { (-170f, -96f), (170, -96), (-170, -246), (0, -246), (170, -246) })
        {
            c.Block(Trim, new(x, y, 120), new(86, 106, 10), 2);
            c.Block(Pane, new(x, y, 124), new(70, 90, 6), 1);
            c.Block(Trim, new(x, y, 128), new(5, 90, 4), 1);
            c.Block(Trim, new(x, y, 128), new(70, 5, 4), 1);
        }
        c.Block(Trim, new(0, -104, 120), new(116, 214, 12), 2);
        c.Block(new(new(255, 206, 130), Grain.None) { Glow = 0.3f }, new(0, -102, 124), new(96, 200, 6), 1);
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
