/*
 * Opens the close view of the plaster head, whose jaw drops at a touch and shows a key. The open
 * jaw, the key and the shut jaw are parts of their own over one background. AtPlasterHead hides
 * the first two until the jaw is clicked, and changes the jaw seen in the store along with them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtPlasterHead()
    {
        var (far, farOpen) = (store.Part(StoreRoom.JawShut), store.Part(StoreRoom.JawOpen).Hidden());
        var head = ZoomShot(1, store.Area("plaster head", 420, 480, 130, 140), PlasterHead.Ground);
        var ask = StepsIn(0, head);
        var (open, key) = (head.Part(PlasterHead.JawOpen).Hidden(), head.Collectable(CabinetKey, PlasterHead.Key).Hidden());
        var jaw = head.Part(PlasterHead.JawShut);
        // The two jaws change places between 0.25 and 0.4 of the clip, and the key shows only at
        // 0.4, when the open jaw is fully there.
        ask.Click(jaw).Sounds(InterfaceSounds.WoodKnock)
            .Plays(0.8f, clip => clip.Shift(jaw, 0, -26, until: 0.3f).Appear(open, 0.25f, 0.4f).Vanish(jaw, 0.25f, 0.4f).Show(key, 0.4f)).Hides(far).Shows(farOpen).Started.Says(Line(52));
    }
}

/// <summary>He knows where thoughts live. On his tongue lies a key.</summary>
internal sealed class PlasterHead() : SmallSet(LabLight.Store, centimetre: 17, above: 6, far: 110)
{
    /// <summary>Its size beside the head.</summary>
    private const float Barrel = 0.73f;

    private static readonly PlasterHead View = new();
    public static Painting Ground { get; } = View.Background("plaster-head");
    public static Painting JawOpen { get; } = View.Part("jaw-open");
    public static Painting Key { get; } = View.Part("key-on-the-tongue");
    public static Painting JawShut { get; } = View.Part("jaw-shut");

    protected override void Behind(Painter p) => p.Blurred(StoreRoom.WithoutHead, -1100, -1500, 3.4f);

    protected override void Build(Set set)
    {
        // The barrel goes 74 × 0.73 = 54 below 21, so its top meets the head's foot at any scale.
        set.Put(Furniture.Barrel, -2, 21 + 74 * Barrel, 0, scale: Barrel);
        set.Put(StoreFurniture.Head, -2, 21, 0, turn: 8);
        set.Apart("jaw-open", StoreFurniture.Jaw(24), -2, 21, 0, turn: 8);
        set.Apart("key-on-the-tongue", Set.Lying(LabThings.CabinetKey, 10), -0.6f, 1.6f, 11, turn: 8, nod: 30, scale: 0.72f);
        set.Apart("jaw-shut", StoreFurniture.Jaw(0), -2, 21, 0, turn: 8);
    }
}
