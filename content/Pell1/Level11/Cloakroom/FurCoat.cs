/*
 * Paints the close-up of the fur coat with its sewn-on pocket, and the knob that can be taken from
 * it as a separate piece. Behind fills the distance with a blurred, enlarged cloakroom, and Build
 * sets two plain coats at the back, then the fur, then the pocket before it. The knob is set
 * apart, so the background shows the pocket without it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>A pocket as deep as a sack.</summary>
internal sealed class FurCoat() : SmallSet(MuseumLight.Cloakroom, centimetre: 24, above: 4, far: 130)
{
    private static readonly FurCoat View = new();
    public static Painting Ground { get; } = View.Background("fur-coat");
    public static Painting PocketKnob { get; } = View.Part("pocket-knob");

    protected override void Behind(Painter p) => p.Blurred(CloakroomRoom.Ground, -900, -1400, 3);

    protected override void Build(Set set)
    {
        // The same colour as the fur in the room picture; change both, or the close-up shows
        // another coat.
        Material wool = new(new(74, 118, 122), Grain.Cloth, 0.8f, 0.7f), patch = wool.Lit(0.16f);
        set.Put(Coats.Of(new(86, 74, 112)), -38, 52, -14, turn: 20, scale: 1.2f);
        set.Put(Coats.Of(new(70, 86, 110)), 38, 52, -16, turn: -14, scale: 1.2f);
        set.Shape(c =>
        {
            c.Garment(wool, 2.4f, 0, (new(0, -30, 0), 22, 11), (new(0, -10, 0), 22.6f, 12), (new(0, 34, 0), 27, 14));
            c.Rod(wool.Lit(-0.45f), 0.5f, 0.5f, 0, new(-13, -24, 11), new(-13, 24, 13));
            // The depth grows with y, from 11.68 to 13.24, because the coat widens downwards; at
            // one fixed depth the lower buttons would sink in.
            foreach (var y in new[] { -12f, 1, 14 })
                c.Ball(Material.Brass, new(-9.4f, y, 12.4f + y * 0.06f), new Vector3(1.9f, 1.9f, 1));
        });
        set.Shape(c =>
        {
            c.Block(patch, new(6, 5.6f, 15), new(20, 17, 9), 1);
            c.Block(wool.Lit(-0.2f), new(6, -1.6f, 15.2f), new(20.6f, 3, 9.6f), 0.7f);
            for (var i = 0; i < 27; i++)        // stitches down one side, along the foot and up again
            {
                // Indexes 0 to 7 go down at x = -2.8, 8 to 18 run along the foot from -2 to 14,
                // and 19 to 26 go down at 14.8. Index 8, for example, gives -2, 12.8.
                var (x, y) = i < 8 ? (-2.8f, 1.2f + i * 1.5f) : i < 19 ? (-2 + (i - 8) * 1.6f, 12.8f) : (14.8f, 1.2f + (i - 19) * 1.5f);
                // A stitch lies along its seam and reaches 0.45 each way. That makes it 0.9 long,
                // with gaps of about 0.6. Depth 19.6 is just before the patch, whose front is at
                // 19.5.
                var along = i is >= 8 and < 19 ? new Vector3(0.45f, 0, 0) : new(0, 0.45f, 0);
                c.Rod(Makings.White, 0.2f, 0.2f, 0, new Vector3(x, y, 19.6f) - along, new Vector3(x, y, 19.6f) + along);
            }
        });
        // At depth 11.4 the knob is behind the pocket's front, and at -4.6 it rises above the
        // edge, so it seems to stick out.
        set.Apart("pocket-knob", MuseumThings.Knob, 6, -4.6f, 11.4f, nod: 76, roll: -12, scale: 0.84f);
    }
}
