/*
 * Plays the untying of a hat box and models its close-up. AtHatBox opens the shot, and one click
 * on the lid uncovers the flat tablet. StripedHatBox paints the ground, the lid and the tablet
 * separately, so that the scene can show or move the last two over the first.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>No hat in it. Somebody keeps his tablet where nobody looks for one.</summary>
    private void AtHatBox()
    {
        var shut = waggon.Part(WaggonRoom.HatBoxShut);
        var hatBox = ZoomShot(33, waggon.Area("hat box", 392, 774, 164, 166), StripedHatBox.Ground);
        var untie = StepsIn(33, hatBox);
        var (flat, lid) = (hatBox.Collectable(FlatTablet, StripedHatBox.Tablet).Hidden(), hatBox.Part(StripedHatBox.Lid));
        // The tablet waits hidden and is shown within the clip, while the lid slides off and
        // fades. Hides takes the closed box out of the wide view as well.
        untie.Click(lid).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Show(flat).Shift(lid, 60, 260, 0, 0.7f).Turn(lid, -16, 0, 0.7f).Vanish(lid, 0.35f, 0.75f)).Hides(shut);
    }
}

/// <summary>Tissue paper, a glass edge, and a moth who has had a quiet year.</summary>
internal sealed class StripedHatBox() : WaggonView(560, 880, centimetre: 17, above: 34, far: 150)
{
    private const float Foot = 17;

    /// <summary>
    /// Static initialisers run from top to bottom: below the paintings, View would still be null
    /// when they ask for it.
    /// </summary>
    private static readonly StripedHatBox View = new();
    public static Painting Ground { get; } = View.Background("hat-box-near");
    public static Painting Lid { get; } = View.Part("lid-with-its-ribbon");
    public static Painting Tablet { get; } = View.Part("tablet-among-tissue");

    protected override void Build(Set set)
    {
        set.Boards(new(new(186, 128, 92), Grain.Wood, 1, 0.6f), 0, Foot, 0, 140, 120, 3, 5);
        set.Put(WaggonClay.HatBox, 0, Foot, 0);
        set.Shape(c =>
        {
            for (var i = 0; i < 11; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.3f);
                using (c.At(sin * 9, Foot - 9 - i % 3 * 2, cos * 9, i * 41, i % 4 * 12 - 20, i % 5 * 14 - 30))
                    c.Cut(WaggonClay.Cream.Lit(i % 3 * 0.03f), "M-6 3L-3 -5L2 -3L6 -6L5 4L0 2Z", 0.6f, 0.2f);
            }
        });
        set.Put(WaggonClay.PlumeHat, 35, Foot, -16, -30, scale: 1.1f);
        set.Put(Finds.HairBow, -31, Foot, 8, 20, scale: 1.1f);
        set.Put(Finds.Thread, 29, Foot, 14, 20, scale: 0.9f);
        // The name is the one View.Part is given above; rename both together.
        set.Apart("tablet-among-tissue", WaggonFinds.FlatTablet, 0, Foot - 8, 1, -8, -14);
        set.Apart("lid-with-its-ribbon", WaggonClay.HatBoxLid, 0, Foot, 0);
    }
}
