/*
 * Turns the collected private box into a container whose small key uncovers a lamp. AtPrivateBox
 * sets up the box, the step that takes the key and the hidden lamp. BoxOnTheBench paints closed
 * lid, open lid and lamp as separate pictures, so that the step can swap one lid for the other.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>Father's own. It says sorry.</summary>
    private void AtPrivateBox()
    {
        bay.Collectable(PrivateBox, BayRoom.PrivateBox);
        var box = Container(1, PrivateBox, BoxOnTheBench.Ground);
        var unlock = StepsIn(3, box);
        var lamp = Empties(PrivateBox, box.Collectable(Lamp, BoxOnTheBench.Lamp).Hidden());
        var (open, lid) = (box.Part(BoxOnTheBench.Open).Hidden(), box.Part(BoxOnTheBench.Lid));
        // Both lids fade between 0.7 and 1, the end of the clip. Hides and Shows then name the
        // same end state and add the lamp, which the clip leaves out.
        unlock.Drop(SmallKey, BoxOnTheBench.LidAt).Says(Line(4)).Sounds(HouseSounds.KeyInLock).Plays(1, clip => clip.Vanish(lid, 0.7f, 1).Appear(open, 0.7f, 1)).Hides(lid).Shows(open, lamp);
    }
}

internal sealed class BoxOnTheBench : BenchTop
{
    private const float Size = 1.25f;

    /// <summary>Its lock is small: the whole lid takes the key.</summary>
    public static SkiaSharp.SKRectI LidAt { get; } = SkiaSharp.SKRectI.Create(270, 150, 720, 520);

    private static readonly BoxOnTheBench View = new();
    public static Painting Ground { get; } = View.Background("private-box-on-the-bench");
    public static Painting Lid { get; } = View.Part("lid-of-the-private-box");
    public static Painting Open { get; } = View.Part("open-lid-of-the-private-box");
    public static Painting Lamp { get; } = View.Part("lamp-in-the-private-box");

    protected override void Lay(Set set)
    {
        set.Put(new(BayFinds.Private), 0, Top, 4, -8, scale: Size);
        set.Apart("open-lid-of-the-private-box", new(c =>
        {
            // The same hinge as for the closed lid below, but turned by 104. Hinge and placement
            // must stay equal, or the lid jumps as it opens.
            using var hinge = c.At(0, -15, -9.4f, 0, 104);
            BayFinds.PrivateLid(c);
        }), 0, Top, 4, -8, scale: Size);
        set.Apart("lamp-in-the-private-box", BayFinds.Lamp, -6, Top - 17, 1, 6, 0, -14, 0.84f);
        set.Apart("lid-of-the-private-box", new(c =>
        {
            using var hinge = c.At(0, -15, -9.4f);
            BayFinds.PrivateLid(c);
        }), 0, Top, 4, -8, scale: Size);
    }
}
