/*
 * Sets up the coat hooks: one click on the guest's cap moves it onto another cap and bares the
 * handle that it hung on. AtHooks makes the close-up, its parts and the animation, and HooksView
 * models the board and paints those parts. The handle and the second place of the cap begin
 * hidden, and only the click brings them out.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtHooks()
    {
        var hooks = ZoomShot(8, guardroom.Area("coat hooks", 404, 342, 212, 82), HooksView.Ground).Greets(Line(15));
        // Hidden until the click, so that nobody can take the handle through the cap.
        var handle = hooks.Collectable(Handle, HooksView.Lever).Hidden();
        var (cap, elsewhere) = (hooks.Part(HooksView.Cap), hooks.Part(HooksView.CapElsewhere).Hidden());
        guardroom.FromAfar(416, 317, width: 202, handle, cap, elsewhere);
        // The handle appears first, while the cap still covers it. The cap then slides and fades
        // until 0.5, and its twin fades in from 0.4 to 0.7, so for a moment both are seen and the
        // cap seems to change places.
        StepsIn(8, hooks).Click(cap).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Show(handle).Shift(cap, 0, 40, until: 0.3f).Vanish(cap, 0.2f, 0.5f).Appear(elsewhere, 0.4f, 0.7f));
    }
}

/// <summary>Three caps like lids. Who isn't on duty doesn't wear a pot.</summary>
internal sealed class HooksView() : GuardroomView(500, 380, centimetre: 13, above: 5, far: 190)
{
    private static readonly HooksView View = new();
    public static Painting Ground { get; } = View.Background("hooks-near");
    public static Painting Lever { get; } = View.Part("handle-in-the-board");
    public static Painting Cap { get; } = View.Part("cap-on-the-handle");
    public static Painting CapElsewhere { get; } = View.Part("cap-on-another-cap");

    private const float Apart = 30;

    protected override void Build(Set set)
    {
        // The wall's front comes out at exactly -8, so the pictures at -7 hang just before it.
        // Without an edge there is only enamel, no copper.
        PotWall(set, -8);
        set.Shape(c =>
        {
            c.NearBlock(GuardroomClay.Wood, new(0, -13, -5), new(104, 18, 5), 2);
            foreach (var (i, name) in new[] { "BERT", "GUEST", "BERT TOO" }.Index())
            {
                var x = (i - 1) * Apart;
                // The plate grows with the name: 11.6 for four letters, 19.2 for eight. Names much
                // longer would meet their neighbours, which are 30 away.
                c.Block(Brass, new(x, -18.6f, -2), new(name.Length * 1.9f + 4, 4.4f, 1), 0.4f);
                c.Raise(Makings.Dark, name, new(x, -17.4f, -1.5f), 2.8f, 0.3f);
                // The middle place gets no hook. It has a dark hole instead, in which the handle
                // sticks and serves as one.
                if (i != 1)
                    c.Bend(Brass, 0.9f, 0.8f, 0, new(x, -12, -3), new(x, -10, 3), new(x, -12, 6), new(x, -14, 6.4f));
            }
            c.Block(Makings.Dark, new(0, -11, -2.4f), new(2.4f, 2.4f, 0.6f), 0.1f);
        });
        set.Put(Umbrella, -45, 31, 0, 10, 0, 3);
        set.Put(Finds.Scarf, 45, 9, -2, -10, scale: 1.6f);
        GuardroomRoom.Picture(set, -16, -29, -7, 26, 2, 4);
        GuardroomRoom.Picture(set, 15, -29, -7, 26, 1, -3);
        GuardroomRoom.Picture(set, 0, 31, -7, 30, 0, -2);
        set.Put(Felt(GuardroomClay.Tomato, -8), -Apart, 0, 4);
        set.Put(Felt(GuardroomClay.Blue, 12), Apart, 0, 4);
        set.Apart("handle-in-the-board", GuardroomFinds.Handle, 0, -7, 0);
        set.Apart("cap-on-the-handle", Felt(GuardroomClay.GuestsCap, 4), 0, 1, 8, scale: 1.1f);
        // On the same x as the first cap, but 6 nearer and 3 lower, so that it covers that one and
        // still lets some of it show.
        set.Apart("cap-on-another-cap", Felt(GuardroomClay.GuestsCap, -14), -Apart, 3, 10, scale: 1.1f);
    }

    /// <summary>Rolled up. Its handle is out of sight.</summary>
    private static Sculpture Umbrella { get; } = new(c =>
    {
        var cloth = Makings.Cloth(new(58, 104, 92));
        c.Rod(Makings.Steel, 1, 0.6f, 0, new(0, -24, 0), default);
        c.Rod(cloth, 6.4f, 1.6f, 0, new(0, -80, 0), new(0, -18, 0));
        for (var i = 0; i < 7; i++)
        {
            // Seven folds around the cloth, from radius 5.6 at the top to 1.4 near the tip. As
            // seven is odd, the last and the first have the same shade.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
            c.Rod(cloth.Lit(i % 2 * 0.1f), 2.2f, 0.8f, 0.6f, new(sin * 5.6f, -80, cos * 5.6f), new(sin * 1.4f, -17, cos * 1.4f));
        }
    });

    private static Sculpture Felt(Material felt, float roll) => new(c => GuardroomClay.Lid(c, default, felt, roll, 1.05f));
}
