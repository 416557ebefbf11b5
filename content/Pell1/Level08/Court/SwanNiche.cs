/*
 * Hides a niche behind ivy until the rake is dropped there, then opens the close view of a swan
 * that holds an iron hook. AtSwanNiche wires up the court and SwanNiche builds the view; the hook
 * collected there is tied to the small one in the court.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtSwanNiche()
    {
        var hook = court.Part(CourtRoom.HookInNiche);
        var niche = ZoomShot(15, court.Area("niche", 640, 384, 100, 164).Hidden(), SwanNiche.Ground);
        niche.Collectable(IronHook, SwanNiche.NicheHook).Hides(hook);
        // The heap appears from 0.8 to 1.2 and the ivy vanishes from 0.9 to 1.3, so the two
        // overlap and both are done within the clip's 1.4.
        var (ivy, heap) = (court.Part(CourtRoom.IvyFar), court.Part(CourtRoom.IvyHeapFar).Hidden());
        StepsOn(9, ivy).Drop(Rake).Says(Line(27)).Sounds(HouseSounds.Cloth)
            .Plays(1.4f, clip => clip.Shift(ivy, 0, -160, 0.2f, 1.2f, Ease.InQuad)
                .Vanish(ivy, 0.9f, 1.3f).Appear(heap, 0.8f, 1.2f)).Shows(niche);
    }
}

/// <summary>An iron hook on the neck of a stone swan.</summary>
internal sealed class SwanNiche() : CourtNear(centimetre: 12, above: 4)
{
    private static readonly SwanNiche View = new();
    public static Painting Ground { get; } = View.Background("swan-niche-close-up");
    public static Painting NicheHook { get; } = View.Part("niche-hook");

    protected override void Build(Set set)
    {
        Niche(set, 37, 33, 68);
        set.Shape(c => c.Block(Stone, new(0, 38, 0), new(72, 6, 28), 1.6f));
        set.Put(CourtThings.Swan, 0, 37, 0);
        // Three crowns grow on each side. The index gives both sides the same three shades, -0.06,
        // 0.02 and 0.1.
        foreach (var (i, (x, y, wide, high)) in new[] { (-45f, -25f, 11f, 15f), (-47, 8, 9, 16), (-42, 34, 13, 10),
            (45, -29, 12, 13), (47, 2, 8, 15), (43, 33, 12, 11) }.Index())
            set.Shape(c => c.Crown(new(x, y, 3), new(wide, high, 5), Ivy.Lit(i % 3 * 0.08f - 0.06f), 70, 7));
        set.Apart("niche-hook", CourtThings.Hook, 2, 25, 7, turn: -10, roll: 6, scale: 1.5f);
    }
}
