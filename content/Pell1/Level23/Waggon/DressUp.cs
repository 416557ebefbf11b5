/*
 * Sets up the dressing-up game at the mirror and paints everything in it. DressUpGame hands the
 * manager its answer, sounds and lights, and gives each thing two pictures: one that lies beside
 * the mirror and one as she wears it. DressUpView builds these as separate parts, found again by
 * name. Both classes count on the same order of kinds, mask, necklace, bow, and on the order of
 * MaskedGuests.Things.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.Pell_Level_23;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>Whatever is touched or dropped on her, she wears. For each right thing four bulbs go on, and with the last one even the dead one.</summary>
public sealed class DressUpGame : MiniGameDesign
{
    public override int HeartCount => 0;

    protected override void Arrange()
    {
        var game = Field.Add<Pell_Common.Pell_Level_23.MiniGame.Manager>();
        (game.Marker, game.Waves, game.WinSound) = (LevelManager_23.DressUpGameWon, 1, Use(WaggonSounds.Applause));
        game.AudioManager = Audio(HouseSounds.Paper, HouseSounds.GlassClink, HouseSounds.Cloth, WaggonSounds.Bulbs);
        (game.Her, game.Reach) = (Local(DressUpView.Middle), DressUpView.Radius);
        // One value for each kind, in the order mask, necklace, bow, the same order in which the
        // bulbs are added below.
        game.Answer = [MaskedGuests.Eighth.Mask, MaskedGuests.Eighth.Necklace, MaskedGuests.Eighth.Bow];
        foreach (var bulbs in DressUpView.Bulbs)
        {
            var lights = Put(bulbs);
            lights.Opacity = 0;
            game.Lights.Add(lights);
        }
        // The index finds both pictures, which works because Worn and Lies are made from this very
        // list in its own order.
        foreach (var (i, (kind, value, _, _)) in MaskedGuests.Things.Index())
        {
            // What is worn starts unseen, and only what lies there can be touched.
            var (worn, lies) = (Put(DressUpView.Worn[i]), Put(DressUpView.Lies[i]));
            (worn.Opacity, lies.TakesHits) = (0, true);
            var thing = lies.Object.Add<Pell_Common.Pell_Level_23.MiniGame.Props>();
            (thing.Kind, thing.Value, thing.Look, thing.Worn) = (kind, value, lies, worn);
        }
    }
}

/// <summary>She sits down, and the mirror waits: a hole in a wall of roses, and behind it somebody who looks like her.</summary>
internal sealed class DressUpView() : WaggonView(1250, 560, centimetre: 8, above: 0, far: 260)
{
    private const float Round = 0.75f, Size = 0.9f, Neck = 9;

    /// <summary>The mirror, in pixels.</summary>
    public static readonly SKPoint Middle = new(630, 414);

    public const float Radius = 300;

    private static readonly string[] Kinds = ["mask", "necklace", "bow"];

    /// <summary>A sly fox, a strict owl, herself, a hare who has heard something, and a hedgehog who worries.</summary>
    private static readonly Expression[] Faces =
        [.. new[] { Feeling.Calm, Feeling.Stern, Feeling.Glad, Feeling.Surprised, Feeling.Worried }.Select(feels => Expression.Of(feels) with { Tilt = Expression.Of(Feeling.Glad).Tilt, Nod = Expression.Of(Feeling.Glad).Nod, Jump = 0 })];

    /// <summary>
    /// Comes after Kinds and Faces and before the paintings, since static fields are set from top
    /// to bottom and building the view reads the first two.
    /// </summary>
    private static readonly DressUpView View = new();
    public static Painting Ground { get; } = View.Background("dress-up");

    /// <summary>The eighth guest, once the list was seen.</summary>
    public static Painting Picture { get; } = View.Part("eighth-guest-beside-the-mirror");

    public static IReadOnlyList<Painting> Bulbs { get; } = [.. Kinds.Select(kind => View.Part($"bulbs-for-the-{kind}"))];

    public static IReadOnlyList<Painting> Lies { get; } = [.. MaskedGuests.Things.Select(thing => View.Part(thing.Name))];

    public static IReadOnlyList<Painting> Worn { get; } = [.. MaskedGuests.Things.Select(thing => View.Part($"worn-{thing.Name}"))];

    protected override void Build(Set set)
    {
        var pose = Pose.Standing with { Face = Faces[0], Tilt = 2 };
        // Taking off the scaled neck height leaves the neck at 9 whatever the pose, so she stays
        // in place in the mirror.
        set.Put(Puppets.Velmira.In(pose, (c, at) => BallDress.Wear(c, at)), 0, Neck - pose.Neck.Y * Size, -19, scale: Size);
        // A mask brings a whole new head and body, 1.6 nearer than the plain one so that it covers
        // her. A necklace or bow is made alone, without her. A mask's value also picks its face,
        // so it must be 0 to 4.
        foreach (var (kind, value, name, look) in MaskedGuests.Things)
            set.Apart($"worn-{name}", kind == 0
                ? (Puppets.Velmira with { Skin = Puppets.Velmira.Skin.Lit(0.006f * (value + 1)) }).In(pose with { Face = Faces[value] }, (c, at) => BallDress.Wear(c, at, look))       // somebody else, who blushes for herself
                : new(c => BallDress.Wear(c, pose, necklace: kind == 1 ? look : null, bow: kind == 2 ? look : null, cape: false)), 0, Neck - pose.Neck.Y * Size, kind == 0 ? -17.4f : -19, scale: Size);
        set.Shape(c =>
        {
            c.Block(new(new(196, 126, 138), Grain.Plaster, 0.4f, 0.3f), new(0, 0, -2.4f), new(190, 130, 2.4f), 0.4f);
            // Cuts a round hole of 36 through the wall, turned by 90 to face the viewer.
            using (c.At(0, -2, -2.4f, 0, 90))
                c.Turned(WaggonClay.Rose, "M0 5L36 5L36 -5L0 -5Z", 0.3f, cut: true);
            // Scatters roses without chance and leaves out those within about 48 of the middle.
            // Rose 1 falls at -40, -29 and stays, as 2441 is over 2300; rose 2 at -3, -6 is
            // dropped.
            for (var i = 0; i < 60; i++)            // a rose here, a rose there
                if (i * 37 % 154 - 77 is var x && i * 23 % 104 - 52 is var y && x * x + y * y > 2300)
                    c.Ball(WaggonClay.Blush, new(x, y, -1.2f), new System.Numerics.Vector3(1.3f, 1.3f, 0.5f));
        });
        set.Shape(c =>
        {
            using var mirror = c.At(0, -2, 0, scale: Round);
            c.Ring(WaggonClay.Rose.Lit(-0.08f), default, WaggonClay.MirrorRadius, 6.6f);
            c.Ring(Makings.Brass, new(0, 0, 3.4f), WaggonClay.MirrorRadius - 6.4f, 1);
            for (var i = 0; i < 12; i++)
            {
                c.Ball(Makings.Brass, WaggonClay.BulbAt(i) with { Z = 5.6f }, new System.Numerics.Vector3(4.4f, 4.4f, 2));
                c.Ball(WaggonClay.Out, WaggonClay.BulbAt(i), 4);
            }
        });
        foreach (var (kind, name) in Kinds.Index())
            set.Apart($"bulbs-for-the-{name}", new(c =>
            {
                // Each kind gets four neighbouring bulbs: 10, 11, 0, 1 for the mask, 2 to 5 for
                // the necklace, 6 to 9 for the bow. They share the mirror's place and scale and
                // are slightly bigger than the dark ones, so they cover them.
                for (var i = 0; i < 4; i++)
                    c.Ball(WaggonClay.Lit, WaggonClay.BulbAt((kind * 4 + i + 10) % 12), 4.2f);
            }), 0, -2, 0, scale: Round);
        foreach (var side in AnimalParts.Sides)
            set.Shape(c =>
            {
                c.Block(WaggonClay.Cream, new(side * 61.6f, -4, -0.4f), new(34, 97, 3), 1.6f);
                c.Block(WaggonClay.Velvet.Lit(0.08f), new(side * 61.6f, -4, 1), new(30.6f, 93.6f, 1), 0.8f);
                // Pins in pairs, 6.2 to each side. Halving i in whole numbers gives both pins of a
                // pair the same height, and the rows are 22.6 apart like the necklaces that hang
                // between them.
                if (side < 0)
                    for (var i = 0; i < 8; i++)
                        c.Ball(Makings.Brass, new(-68.2f + (i % 2 * 2 - 1) * 6.2f, i / 2 * 22.6f - 46.4f, 2.2f), 0.9f);
            });
        // Lies looks parts up by the thing's name, so every thing in MaskedGuests.Things must be
        // placed here or in the next loop.
        for (var i = 0; i < 5; i++)
            set.Apart(MaskedGuests.Masks[i].Name, MaskedGuests.Masks[i].Look, 61.6f, i * 18.6f - 40, 3, 0, 0, 0, i == 3 ? 0.44f : 0.49f);
        for (var i = 0; i < 4; i++)
        {
            set.Apart(MaskedGuests.Necklaces[i].Name, MaskedGuests.Necklaces[i].Look, -68.2f, i * 22.6f - 47, -1.8f, 0, 0, 0, 0.37f);
            set.Apart(MaskedGuests.Bows[i].Name, MaskedGuests.Bows[i].Look, -54, i * 22.6f - 40, 3, 0, 0, 0, 0.6f);
        }
        set.Apart("eighth-guest-beside-the-mirror", new(c => MaskedGuests.Card(c, MaskedGuests.Eighth, isTicked: false)), -34.6f, -41.4f, 5, 0, 0, -5, 0.6f);
    }
}
