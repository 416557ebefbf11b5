/*
 * Shows what waits behind the gate: three animals with their backs turned, who look round once
 * somebody sits in the straw. BehindTheGate opens their close-up and hands each face to the method
 * that wins that animal's drop. Taking a drop is reported to the script, and when all have been
 * collected VisitThemAgain's sleeping scene takes over. ThreeBacks models the den and cuts each
 * animal three times, as back, face and content. One order, gorilla, octopus, bird, ties all the
 * lists together.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_24;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>They have been visited by many people. Nobody ever sat down.</summary>
    /// <param name="inRoom">How they are seen through the gate.</param>
    private Thing BehindTheGate(Thing inRoom)
    {
        // Covers the place of the shut gate and stays hidden until the gate has rolled;
        // AtRoundGate shows what is returned here.
        var through = animalHouse.Area("behind the gate", WinterGarden.Gate.Area).Hidden();
        var animals = ZoomShot(46, through, ThreeBacks.Ground);
        var sit = StepsIn(29, animals);
        Thing[] backs = [.. ThreeBacks.Backs.Select(back => animals.Part(back))];
        var faces = animals.Group("three faces").Hidden();
        var (gorilla, octopus, bird) = (faces.Part(ThreeBacks.Faces[0]), faces.Part(ThreeBacks.Faces[1]), faces.Part(ThreeBacks.Faces[2]));
        // The faces exist twice. The group is shown as a whole when the step is done; these copies
        // can appear one at a time during the clip.
        Thing[] turned = [.. ThreeBacks.Faces.Select(face => animals.Part(face).Hidden())];
        var sits = animals.Part(ThreeBacks.Velmira).Hidden();
        // The extra rectangle is the whole close-up, so a touch outside the straw counts as well.
        var floor = animals.Area("place in the straw", 60, 590, 1140, 170).AlsoTouchedAt(SKRectI.Create(0, 0, CloseUp.Width, CloseUp.Height));
        animals.Greets("Pell_L24_Backs", of: floor);
        sit.Click(floor).Plays(6, clip =>
        {
            clip.Appear(sits, 0, 0.5f);
            // In the order of the backs: the gorilla turns at 4.4, the octopus at 5.1 and the bird
            // first, at 3.4. The copies vanish at 5.99, just before the clip of 6 ends and the
            // group of faces takes their place.
            foreach (var (i, at) in new[] { 4.4f, 5.1f, 3.4f }.Index())
                clip.Hide(backs[i], at).Show(turned[i], at).Hide(turned[i], 5.99f);
        }).Hides([floor, .. backs]).Shows(sits, faces).Started.Says(Line(32));
        Thing[] content = [.. ThreeBacks.Content.Select(look => animals.Part(look).Hidden())];
        Thing[] words = [.. ThreeBacks.Places.Select((place, i) => animals.Area($"content {i}", place).Says($"Pell_L24_After_{i}").Hidden())];
        // Has to come before the drops are wired, because Gorilla is given this second den along
        // with the first.
        var (asleep, visit) = VisitThemAgain();
        var his = faces.Area("gorilla", ThreeBacks.Places[0]);          // stays when he is glad of his light
        // The index picks the matching content picture and words, so the order must follow
        // ThreeBacks.Names. For the gorilla only the touch area is hidden here; his picture goes
        // to Gorilla as an argument.
        foreach (var (i, (drop, face)) in new[] { (Gorilla(his, [animals, visit], gorilla, content[0]), his), (Octopus(octopus), octopus), (Bird(bird), bird) }.Index())
            drop.Hides(face).Shows(content[i], words[i]);
        foreach (var (drop, marker) in new[] { (GorillaDrop, LevelManager_24.GorillasDrop), (OctopusDrop, LevelManager_24.OctopusDrop), (BirdDrop, LevelManager_24.BirdsDrop) })
            Piece(drop).Taken.Calls(script.BG6AnimalBloodCounts, marker);
        script.AfterAnimalBloodCollected.Hides(through, inRoom).Shows(asleep);
        return through;
    }

    /// <summary>Who has been given something may look in again.</summary>
    private (Thing InRoom, ZoomShot Den) VisitThemAgain()
    {
        var inRoom = animalHouse.Part(WinterGarden.Asleep).Hidden();
        var den = ZoomShot(58, inRoom, ThreeBacks.Ground).Greets("Pell_L24_Asleep");
        Thing[] friends = [.. ThreeBacks.Content.Select(look => den.Part(look))];
        foreach (var (i, sound) in new[] { HouseSounds.Cloth, WinterSounds.Pours, FourNotes.Whistled }.Index())
        {
            var friend = den.Area($"friend {i}", ThreeBacks.Places[i]).Says($"Pell_L24_After_{i}").Sounds(sound);
            // The motion sits on the touch area but moves another thing, the picture with the same
            // index. The areas are separate because the pictures overlap.
            var nods = friend.Object.Add<TapMotion>();
            (nods.objectToAnimate, nods.Effect) = (friends[i], ShakeEffect.ShakeScale);
            friend.Clicked.Calls(nods.OnButtonClick);
        }
        return (inRoom, den);
    }
}

/// <summary>A bench, a bathtub on wheels, a perch. On each sits somebody who would rather look at the wall.</summary>
internal sealed class ThreeBacks() : DenView(centimetre: 3.85f, above: 9, floor: 60)
{
    /// <summary>
    /// The order of Places, Backs, Faces and Content, and of the arrays in the two methods above.
    /// Like View, it must be declared before the lists built from it.
    /// </summary>
    private static readonly string[] Names = ["gorilla", "octopus", "bird"];

    /// <summary>Where each can be touched: their pictures lie over each other.</summary>
    public static readonly SKRectI[] Places = [SKRectI.Create(70, 60, 320, 540), SKRectI.Create(410, 230, 420, 480), SKRectI.Create(850, 10, 270, 420)];

    private static readonly ThreeBacks View = new();
    public static Painting Ground { get; } = View.Background("three-backs");
    public static Painting Velmira { get; } = View.Part("velmira-sits-in-the-straw");
    public static IReadOnlyList<Painting> Backs { get; } = [.. Names.Select(name => View.Part($"back-of-the-{name}"))];
    public static IReadOnlyList<Painting> Faces { get; } = [.. Names.Select(name => View.Part($"face-of-the-{name}"))];

    public static IReadOnlyList<Painting> Content { get; } = [.. Names.Select(name => View.Part($"content-{name}"))];

    /// <summary>He sits with his back to them, and can't help looking.</summary>
    public static Sculpture OverHisShoulder { get; } = TubOnWheels.With(TubOnWheels.FreshWater, c =>
    {
        using (c.At(0, -38, 0, -124))
            c.Put(Kit.Octopus.With(new(-2, 0, 2)));
        // The side multiplies x, so one list of points makes an arm on the left and its mirror on
        // the right.
        foreach (var side in AnimalParts.Sides)
        {
            Kit.Octopus.Reaches(c, new(0, 0.3f, -1), new(side * 10, -40, -8), new(side * 20, -50, -22), new(side * 24, -54, -31), new(side * 25, -44, -36), new(side * 20, -30, -35), new(side * 26, -22, -33));
            Kit.Octopus.Reaches(c, new(side, 0, -1), new(side * 16, -40, 0), new(side * 40, -52, -6), new(side * 56, -56, -8), new(side * 61, -44, -10), new(side * 58, -34, -12));
        }
    });

    /// <summary>It's wool, and never gets wet.</summary>
    public static void InHisNightcap(Clay c, OctopusFace face)
    {
        Kit.Octopus.Bathes(c, face, deep: 0);
        Material wool = Makings.Cloth(new(72, 138, 168)), brim = Makings.Cloth(new(238, 226, 198));
        using (c.At(6, -91, -7, 0, 0, 12))
            c.Hoop(brim, 0, 18, 3.4f);
        c.Ball(wool, new(8, -98, -8), new Vector3(18, 14, 17));
        c.Bend(wool, 9, 3, 4, new(12, -106, -8), new(27, -112, -5), new(37, -100, 0), new(39, -84, 3));
        c.Ball(brim, new(39, -80, 3), 5);
    }

    /// <summary>From behind: a tail of three colours over the long one.</summary>
    private static Sculpture WithHisFeathers(BirdMood bird) => new(c =>
    {
        c.Put(CoralBird.In(bird));
        // The first two colours are laid on both sides, the last once in the middle. The tips lie
        // at 26, 35 and 44, each lower than the one before.
        foreach (var (i, colour) in new SKColor[] { new(24, 112, 130), new(246, 190, 96), new(230, 92, 80) }.Index())
            foreach (var side in i == 2 ? [0] : AnimalParts.Sides)
                c.Feather(new(colour, Grain.Cloth, 1, 0.8f), new(side * 3, -20, -20 - i), new(side * (19 - i * 8), 26 + i * 9, -25 - i * 2), -Vector3.UnitZ, 6.4f);
    });

    protected override void Build(Set set)
    {
        Den(set, moon: 34, wide: 400);
        set.Put(WinterClay.Bench, -82, Floor, -24, 8);
        set.Put(WinterClay.Perch, 92, Floor, -20, -8);
        // At 180 degrees a figure shows its back, so 204 has her facing the animals, turned
        // slightly aside.
        set.Apart("velmira-sits-in-the-straw", Puppets.Velmira.In(Pose.Sitting with
        {
            Hips = new(0, -13, 0), Lean = 6, LeftFoot = (new(-17, -8, 40), 0), RightFoot = (new(16, -8, 44), 0), LeftHand = new(-19, -34, 27), RightHand = new(17, -34, 29), Nod = -6,
        }), 112, Floor + 4, 92, 204);
        Three("back-of-the-{0}", 180, Kit.Gorilla.Sitting, OverHisShoulder, BirdMood.Calm with { Look = -88 });
        Three("face-of-the-{0}", 0, Gorilla.In(GorillaPose.HandsOnKnees(new(Look: new(0.4f, 0.1f), Brows: 0.8f, Smile: -0.1f)) with { Turn = 10 }), TubOnWheels.Bathing(TubOnWheels.FreshWater, new(0, 0, 2), deep: 0), BirdMood.Curious);
        Three("content-{0}", 0, Gorilla.In(GorillaPose.HandsOnKnees(new(Lids: 1, Brows: 0, Smile: 1))), TubOnWheels.With(TubOnWheels.SeaWater, c => InHisNightcap(c, new(Lash: 1))), BirdMood.Glad);

        void Three(string name, int turn, Sculpture gorilla, Sculpture octopus, BirdMood bird)
        {
            // A turn of 0 means the animal faces us. Seen from behind, the gorilla is set 34 above
            // the floor, the height of the bench's top; the pose with hands on knees is set at 14
            // and further forward.
            set.Apart(string.Format(name, Names[0]), gorilla, -82, Floor - (turn == 0 ? 14 : 34), turn == 0 ? -20 : -30, turn + 8, scale: 0.8f);
            // The extra tail feathers are added only to the view from behind. PerchHigh keeps the
            // bird on its bar if the perch changes.
            set.Apart(string.Format(name, Names[2]), turn == 0 ? CoralBird.In(bird) : WithHisFeathers(bird), 92, Floor - WinterClay.PerchHigh, -20, turn - 10, scale: 1.05f);
            set.Apart(string.Format(name, Names[1]), octopus, 8, Floor, 26, turn - 4, scale: 0.86f);
        }
    }
}
