/*
 * Lets a tin dog guard a box of toys until he is clicked, and paints the close-up in which that
 * happens. AtToyBox lays the layers of ToyBox over its background, with the battery, the wheel and
 * the barking dog hidden. The click starts one clip that swaps the dogs, makes the barking one hop
 * away and brings out the two finds. ToyBox builds these layers under the names that its paintings
 * ask for.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    /// <summary>Somebody of tin guards it. He has a key in his side and has been wound up for this.</summary>
    private void AtToyBox()
    {
        var toys = Words(ZoomShot(20, store.Area("toy box", StoreRoom.ToyBoxAt), ToyBox.Ground), ("PatientTeddy", 15, 130, 345, 440), ("Football", 870, 310, 215, 210));
        // Both are hidden from the start and appear only in the clip, so nobody can take them
        // before the dog has gone.
        var (battery, wheel) = (toys.Collectable(Battery, ToyBox.Battery).Hidden(), toys.Collectable(ToyWheel, ToyBox.Wheel).Hidden());
        var jumps = toys.Framed("where he jumps");
        var (dog, barks) = (jumps.Part(ToyBox.Dog), jumps.Part(ToyBox.Barks).Hidden());
        StepsIn(14, toys).Click(dog).Sounds(StoreSounds.Yap).Plays(2.9f, clip =>
        {
            clip.Hide(dog).Show(barks);
            // The step of 0.36 is the distance between the barks within StoreSounds.Yap, so sound
            // and jump must be changed together. He goes up 50 in 0.12 seconds and falls in 0.14.
            // The third jump is over at 0.98, before the hops begin at 1.2.
            for (var bark = 0; bark < 3; bark++)
                clip.Shift(barks, bark * 14, 50, bark * 0.36f, bark * 0.36f + 0.12f).Shift(barks, bark * 14, 0, bark * 0.36f + 0.12f, bark * 0.36f + 0.26f, Ease.InQuad);
            clip.Show(battery, 1.2f).Show(wheel, 1.2f);
            // Unlike in Build, a positive y moves up here. Every hop takes 0.32 seconds and lands
            // 190 farther right and 40 lower; the fifth lands at 930, -150 after 2.8 seconds, just
            // before he is hidden at 2.85.
            for (var hop = 0; hop < 5; hop++)
                clip.Shift(barks, 80 + hop * 190, 120 - hop * 14, 1.2f + hop * 0.32f, 1.36f + hop * 0.32f).Shift(barks, 170 + hop * 190, 10 - hop * 40, 1.36f + hop * 0.32f, 1.52f + hop * 0.32f, Ease.InQuad);
            clip.At(1.2f, Sound(StoreSounds.Yap).Play).Hide(barks, 2.85f);
        });
    }
}

/// <summary>Whatever patients have forgotten, and whatever comforts the next one.</summary>
internal sealed class ToyBox() : StoreView(1280, 400, centimetre: 13.5f, above: 44, far: 170)
{
    /// <summary>
    /// Build needs these colours, and they stand above View so that they exist before it is made.
    /// </summary>
    private static readonly Material Tin = Glaze(new(226, 176, 92)), Spots = Glaze(new(150, 86, 56)), Red = Glaze(new(206, 84, 62));

    private static readonly ToyBox View = new();
    public static Painting Ground { get; } = View.Background("toy-box");
    public static Painting Dog { get; } = View.Part("tin-dog");
    public static Painting Barks { get; } = View.Part("tin-dog-barks");
    public static Painting Battery { get; } = View.Part("battery");
    public static Painting Wheel { get; } = View.Part("toy-wheel");

    protected override void Build(Set set)
    {
        const float bottom = 20;
        set.Boards(StoreClay.Wood, 0, bottom + 3, 6, 150, 90, 4, 5);
        set.Box(Red, 0, bottom, 0, 76, 48, 26, 2.6f, lining: Red.Lit(-0.2f));
        set.Shape(c =>
        {
            for (var i = 0; i < 5; i++)
                c.Sign(StoreClay.Mustard, "paw-print", new(i * 15 - 30, bottom - 10 + i % 2 * 4, 27.6f), 11, 1);
        });
        // The first row is written in floats on purpose: it gives the array its type, to which the
        // whole numbers of the others convert. The second number counts upwards from bottom, hence
        // the minus below.
        foreach (var (thing, x, up, z, turn, nod, roll, size) in new[]
        {
            (Finds.Teddy, -27f, 3f, -9f, 30f, -24f, -12f, 1.25f), (Finds.Football, 27, 4, -11, 0, 0, 0, 1), (Finds.RubberDuck, 29, 2, 11, -40, -10, 8, 1), (Finds.Yarn, -30, 2, 13, 10, 0, 0, 0.9f),
            (Finds.Drum, 5, 2, -14, 10, 0, 8, 0.9f), (Finds.Bone, -11, 5, 17, 24, -70, 0, 0.7f), (Finds.Top, 11, 2, 17, 0, 0, 24, 0.8f), (Finds.ToyCar, -10, 2, -14, 60, 0, 0, 0.9f),
        })
            set.Put(thing, x, bottom - up, z, turn, nod, roll, size);
        set.Apart("toy-wheel", Set.Lying(StoreFinds.ToyWheel, 14), 9, bottom - 7, 1, scale: 0.92f);
        set.Apart("battery", Set.Lying(StoreFinds.Battery, 64), -14, bottom - 6, 3, scale: 1.1f);
        // Both dogs stand at the same place with the same turn and size, so the swap at the start
        // of the clip shows only head, jaw and ears moving.
        set.Apart("tin-dog", new(c => TinDog(c, barks: false)), -1, bottom - 9, 3, -14, scale: 1.16f);
        set.Apart("tin-dog-barks", new(c => TinDog(c, barks: true)), -1, bottom - 9, 3, -14, scale: 1.16f);
    }

    /// <summary>On wheels, with a key. 22 high.</summary>
    private static void TinDog(Clay c, bool barks)
    {
        foreach (var side in AnimalParts.Sides)
            foreach (var z in AnimalParts.Sides)
            {
                c.Rod(Tin, 2.6f, 2.2f, 0, new(side * 4.6f, -9, z * 7), new(side * 5, -3.6f, z * 7));
                // The quarter turn points the thin side of the wheel outwards.
                using (c.At(side * 6.6f, -3, z * 7, 90))
                {
                    c.Ball(Glaze(new(70, 120, 190)), default, new Vector3(3.4f, 3.4f, 1.2f));
                    c.Ball(Brass, default, new Vector3(1, 1, 1.6f));
                }
            }
        c.Block(Tin, new(0, -12, 0), new(13, 10, 22), 4.4f);
        c.Ball(Spots, new(5.4f, -14, -2), new Vector3(2, 3, 4));
        c.Ball(Spots, new(-5.4f, -12, 4), new Vector3(2, 2.6f, 3));
        c.Bend(Tin, 0.9f, 0.4f, 0, new(0, -14, -10), new(0.5f, -20, -14), new(4.5f, -22, -14), new(6.5f, -19, -13));
        c.Rod(Brass, 0.7f, 0.7f, 0, new(6, -12, -3), new(10, -12, -3));
        foreach (var y in AnimalParts.Sides)
            using (c.At(11, -12 + y * 2.4f, -3, 90))
                c.Ring(Brass, default, 2.2f, 0.6f);
        // Whatever follows belongs to the head and moves with it, so parts of the body have to
        // come before this line. A negative nod lifts the head.
        using var head = c.At(0, -20, 10, 0, barks ? -16 : 4);
        c.Ball(Tin, default, new Vector3(7, 6.2f, 6.4f));
        c.Ball(Tin.Lit(0.2f), new(0, 1, 6.4f), new Vector3(4, 2.6f, 4), join: 1);
        using (c.At(0, 2.4f, 3.4f, 0, barks ? 32 : 4))
            c.Ball(Tin.Lit(0.1f), new(0, 0.6f, 3), new Vector3(3.4f, 1.4f, 4));
        if (barks)
            c.Ball(AnimalParts.Tongue, new(0, 4, 6.4f), new Vector3(2, 0.8f, 3));
        c.Ball(AnimalParts.Black, new(0, -0.6f, 10), 1.5f);
        c.Eyes(0.5f, -2.4f, 1.3f, AnimalParts.White);
        // Multiplying the roll by side mirrors the ears; they fly up from 14 to 70 degrees when he
        // barks.
        foreach (var side in AnimalParts.Sides)
            using (c.At(side * 6, -3.6f, 0, roll: side * (barks ? -70 : -14)))
                c.Ball(Spots, new(side * 0.6f, 3.4f, 0), new Vector3(1.8f, 4.6f, 3));
    }
}
