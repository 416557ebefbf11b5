/*
 * Runs the tent flap close-up, where one click on a bow unties the laces and opens the way to the
 * store tent. AtTentFlap swaps the bow for loose laces, takes away the flap's area and the front
 * given to it, shows the way and closes the view. TentFlap builds cloth, eyelets and laces, with
 * the bow and the loose ends as parts of their own.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private void AtTentFlap(Thing front)
    {
        // This way lies wholly inside the flap's area: 1270 to 1450 within 1190 to 1540, and 420
        // to 690 within 300 to 690. That is why the step hides the flap as it shows the way.
        var toStore = LeadsOn(camp.Way("to the store tent", store, 1270, 420, 180, 270), 0).Sounds(HouseSounds.Cloth).Hidden();
        var flap = ZoomShot(4, camp.Area("tent flap", 1190, 300, 350, 390), TentFlap.Ground);
        var untie = StepsIn(3, flap);
        var loose = flap.Part(TentFlap.LooseLaces).Hidden();
        var bow = flap.Part(TentFlap.Bow);
        untie.Click(bow).Sounds(HouseSounds.Cloth).Plays(1.1f, clip => clip.Scale(bow, new Vector2(1.2f, 0.8f), 0, 0.3f).Vanish(bow, 0.3f, 0.6f).Appear(loose, 0.3f, 0.6f))
            .Hides(flap, front).Shows(toStore).ThenCloses().Started.Says(Line(4));
    }
}

/// <summary>Striped cloth, a shoelace as long as three men, and a bow.</summary>
internal sealed class TentFlap() : CampGround(1360, 520, centimetre: 9, above: 4, far: 220)
{
    private static readonly TentFlap View = new();
    public static Painting Ground { get; } = View.Background("tent-flap");
    public static Painting Bow { get; } = View.Part("bow-on-the-flap");
    public static Painting LooseLaces { get; } = View.Part("loose-laces");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Five strips on each side of an opening; i = 0 is left out so that the dark block
            // behind can be seen. The innermost run from x 6.9 at the top to 9 at the bottom, the
            // outermost from 58.5 to 77, so the cloth spreads downwards.
            for (var i = -5; i <= 5; i++)
                if (i != 0)
                {
                    var side = MathF.Sign(i);
                    c.Bend(i % 2 == 0 ? Tents.Cream : Tents.Red, 7.4f, 10, MathF.Abs(i) == 1 && side < 0 ? 0 : i == 1 ? 0 : 1, new(side * (MathF.Abs(i) * 15 - 7) * 0.86f, -66, -12 - i * i * 0.7f),
                        new(side * (MathF.Abs(i) * 15 - 8), -10, -4 - i * i * 0.8f), new(side * (MathF.Abs(i) * 17 - 8), 60, 2 - i * i));
                }
            c.Block(new(new(92, 48, 54), Grain.Cloth), new(0, 0, -18), new(16, 130, 3), 1);
            // Six pairs of eyelets, but only three crossings, each ending 15.6 lower on the other
            // side. The last ends at y 6.8, where the bow's cords (14 - 8 = 6) and the loose laces
            // (6.6) take over; move one and the others must follow.
            for (var i = 0; i < 6; i++)
                foreach (var side in new[] { -1, 1 })
                {
                    c.Ring(Material.Brass, new(side * 8.4f, -40 + i * 15.6f, 5 + i * 0.8f), 2, 0.7f);
                    if (i < 3)
                        c.Rod(Tents.Lace, 1, 1, 0, new(side * 8.4f, -40 + i * 15.6f, 6 + i * 0.8f), new(side * -8.4f, -24.4f + i * 15.6f, 7 + i * 0.8f));
                }
        });
        set.Put(Finds.SafetyPin, 34, -12, 6, scale: 0.8f);
        set.Shape(c => c.Patch(Tents.Cream.Lit(0.06f), CatcherFinds.Twine, new(-38, 14, 4), 15, -14));
        set.Apart("bow-on-the-flap", new(c =>
        {
            c.Bow(Tents.Lace, default, 25);
            foreach (var side in new[] { -1, 1 })
                c.Rod(Tents.Lace, 1, 1, 0, new(side * 8.4f, -8, -2), new(0, 0, 0));
        }), 0, 14, 15);
        set.Apart("loose-laces", new(c =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                c.Bend(Tents.Lace, 1, 1, 0, new(side * 8.4f, 6.6f, 8), new(side * 13, 18, 12), new(side * 9, 32, 13), new(side * 16, 44, 12));
                c.Rod(Material.Brass, 1.2f, 1.1f, 0, new(side * 16, 44, 12), new(side * 17.4f, 48, 12));
            }
        }), 0, 0, 0);
    }
}
