/*
 * Handles the two close-ups of the grandfather, first for his tea and then for his jab, and paints
 * them. Both zooms use one ground, which shows the room without him; he comes in as a part, with
 * his hand held out for the tea and with a bare arm for the jab. TeaForGrandfather makes zoom 31
 * and JabForGrandfather builds on it, so the tea must be set up first. The chair, the key and the
 * syringes share one place and turn, so that points taken from his pose fit them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_2;
using System.Numerics;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void TeaForGrandfather()
    {
        // Shares its rectangle with the triggers of both zooms but is not hidden, so it still
        // answers when the jab is over and the group with the second trigger is gone.
        surgery.Area("Grandfather after his jab", 780, 390, 290, 320).Says(Line(73));
        var lying = surgery.Area("Grandfather on his back", 650, 520, 420, 110).Says(Line(71));
        var grandfather = ZoomShot(31, surgery.Area("Grandfather", 780, 390, 290, 320).Hidden(), GrandfatherInChair.Ground);
        // `sitting` must have been set before this method runs. It swaps the area of the man on
        // his back for the one that opens the zoom.
        sitting.Hides(lying).Shows(grandfather);
        grandfather.Area("tooth, cactus and pills", 764, 342, 453, 173).Says("Pell_L2_ForTheBrave");
        var steps = StepsIn(28, grandfather);
        grandfather.Part(GrandfatherInChair.Hand);
        var tea = grandfather.Part(GrandfatherInChair.Tea).Hidden();
        var key = grandfather.Collectable(WatchKey, GrandfatherInChair.WatchKey).Hidden();
        // The pump and the biscuit have refusals of their own. In the clip the cup fades from 1.2
        // to 1.6 s and the key starts to appear at 1.4, so the two overlap.
        var drinks = steps.Drop(Cup, GrandfatherInChair.Hand).Later().Says(Line(34)).SaysFirst(Line(72)).Refuses(Line(106), Pump).Refuses("Pell_L2_TeaFirst", Biscuit)
            .Sounds(HouseSounds.GlassClink)
            .Plays(2, clip => clip.Appear(tea, until: 0.3f).Vanish(tea, 1.2f, 1.6f).Appear(key, 1.4f));
        // The method is bound to the manager while the scene is being set up, not when he drinks,
        // so the manager must exist by then. The exclamation mark only quiets the compiler.
        drinks.Started.Calls(Hub.InventoryObjectManager!.RemoveInventoryObject, DoctorsNote);
        drinks.Completed.Says(Line(36));
    }

    private void JabForGrandfather()
    {
        // Both are made first because the jab shows them at its end.
        var again = UnderTheBiscuits();
        var noon = AtNoonClock();
        var bared = surgery.Group("bared arm");
        // The trigger sits inside the `bared` group, so hiding the group after the jab also takes
        // away the way into this zoom.
        var grandfather = ZoomShot(38, bared.Area("Grandfather's arm", 780, 390, 290, 320).Hidden(), GrandfatherInChair.Ground);
        Zoom(31).Shows(grandfather);
        grandfather.Refuses("Pell_L2_AllAtOnce", Drops, CleanNeedle, Cotton);
        var steps = StepsIn(38, grandfather, inOrder: true);
        grandfather.Part(GrandfatherInChair.Arm);
        grandfather.Part(GrandfatherInChair.Saucer);
        var biscuit = grandfather.Part(GrandfatherInChair.Biscuit).Hidden();
        // Comes before the jab, and the order is enforced by inOrder above.
        steps.Drop(Biscuit, GrandfatherInChair.Saucer).Says(Line(43)).Sounds(HouseSounds.GlassClink)
            .Plays(0.5f, clip => clip.Appear(biscuit));
        var full = grandfather.Part(GrandfatherInChair.Syringe).Hidden();
        var empty = grandfather.Part(GrandfatherInChair.EmptySyringe).Hidden();
        // The first Shift, done at time 0, sets the syringe aside before it is seen; from 0.4 to 1
        // s it slides to the arm. The empty one fades in from 1.2 and the full one out from 1.6,
        // so a syringe stays in view. These times reach 2 s while the length comes from
        // JabSeconds: check both when either changes.
        steps.Drop(Jab, GrandfatherInChair.Arm).Says(Line(44)).SaysFirst(Line(43))
            .Plays(LevelManager_.JabSeconds, clip => clip.Shift(full, 130, 96, until: 0)
                .Appear(full, until: 0.3f).Shift(full, 0, 0, 0.4f, 1, Ease.InOutSine)
                .At(1, Sound(HouseSounds.Cloth).Play).Appear(empty, 1.2f, 2).Vanish(full, 1.6f, 2))
            .Hides(bared).Shows(again, noon).ThenCloses(0).Started.Calls(script.CountForCutScene)
            .Says(Said(7));
    }
}

/// <summary>Grandfather in his chair, and beside him a small table. Later his sleeve is rolled up.</summary>
internal sealed class GrandfatherInChair() : SmallSet(SurgeryLight.Surgery, centimetre: 8.3f, above: 9, far: 230)
{
    private const float X = -24, Y = 110, Turn = 24;

    /// <summary>
    /// HoldingOut below is derived from this pose and must stay after it, as static initialisers
    /// run in textual order.
    /// </summary>
    private static readonly Pose Resting = TreatmentChairs.Resting with { Look = -8, Tilt = 3, Face = Feeling.Calm };

    /// <summary>For a cup, and for what he has to show.</summary>
    private static readonly Pose HoldingOut = Resting with { RightHand = new(30, -82, 22), RightWrist = null, RightGrip = 0.95f };

    private static readonly Vector3 Table = new(46, 34, 22);

    private static readonly GrandfatherInChair View = new();
    public static Painting Ground { get; } = View.Background("grandfather");
    public static Painting Hand { get; } = View.Part("grandfather-hand");
    public static Painting Tea { get; } = View.Part("grandfather-tea");
    public static Painting WatchKey { get; } = View.Part("grandfather-watch-key");
    public static Painting Arm { get; } = View.Part("grandfather-arm");
    public static Painting Saucer { get; } = View.Part("grandfather-saucer");
    public static Painting Biscuit { get; } = View.Part("grandfather-biscuit");

    public static Painting Syringe { get; } = View.Part("grandfather-syringe");
    public static Painting EmptySyringe { get; } = View.Part("grandfather-syringe-empty");

    protected override void Build(Set set)
    {
        set.TiledWall(-6, 80, -70, 300, 14);
        foreach (var (i, at) in new[] { (3, new Vector3(16, -38, -68)), (4, new(46, -29, -68)),
            (1, new(76, -40, -68)), (8, new(-80, -34, -68)) })
            set.Put(WallClocks.Small[i], at.X, at.Y, at.Z, scale: 1.15f);
        set.Boards(SurgeryMaterials.PinkEnamel.Lit(-0.1f), 54, 18, -60, 66, 16, 2.4f, 1);
        // The things stand 16 apart from 30 onwards. The remainder gives them uneven turns: -20,
        // 3, -14 and 9.
        foreach (var (i, thing) in new[] { Finds.Tooth, Finds.Cactus, Finds.Capsules, Finds.Soap }.Index())
            set.Put(thing, 30 + i * 16, 18, -60, i * 23 % 40 - 20, scale: 0.9f);
        set.Shape(c =>
        {
            using var there = c.At(Table.X, Table.Y, Table.Z);
            c.Rod(SurgeryMaterials.Chrome, 1.6f, 1.6f, 0, new(0, 1, 0), new(0, 60, 0));
            SurgeryFurniture.TableTop(c);
        });
        // Hand and arm are two whole pictures of him at the same spot. Zoom 31 uses the first and
        // zoom 38 the second; together they would show him twice.
        set.Apart("grandfather-hand", TreatmentChairs.With(HoldingOut, Belt, lifted: 12), X, Y, 0, Turn);
        set.Apart("grandfather-arm",
            TreatmentChairs.With(Resting, RolledUp, TreatmentChairs.Grandfather with { Sleeves = Puppets.Grandfather.Skin, Girth = 0.6f }),
            X, Y, 0, Turn);
        set.Apart("grandfather-tea", OriskasThings.Cup, Table.X, Table.Y, Table.Z, -30, scale: 1.15f);
        set.Apart("grandfather-watch-key", new(c =>
        {
            // Taken from the same pose as the picture of the hand, so the key follows if the pose
            // changes. Side 1 is the right one. Raised is subtracted because Y grows downwards and
            // the points of the pose don't include the chair's height.
            var hand = HoldingOut.Fist(1);
            using (c.At(hand.X + 6, hand.Y - TreatmentChairs.Raised + 15, hand.Z + 4, roll: 90, scale: 1.05f))
                c.Put(OriskasThings.WatchKey);
        }), X, Y, 0, Turn);
        set.Apart("grandfather-saucer", Saucers.Mint, Table.X, Table.Y, Table.Z, scale: 1.5f);
        set.Apart("grandfather-biscuit", Saucers.Biscuit, Table.X, Table.Y - 3, Table.Z, scale: 1.5f);
        // The two parts differ only in their fill, so fading from one to the other looks like the
        // syringe being emptied. Name and fill are new in each round, which lets each sculpture
        // keep its own.
        foreach (var (name, fill) in new[] { ("grandfather-syringe", 0.66f), ("grandfather-syringe-empty", 0.04f) })
            set.Apart(name, new(c =>
            {
                // 0.74 of the way from shoulder to elbow lies on bare skin, which RolledUp starts
                // at 0.5. If the sleeve moves, this must move too.
                var arm = Vector3.Lerp(Resting.Shoulder(1), Resting.Elbow(1), 0.74f);
                using (c.At(arm.X + 21, arm.Y - TreatmentChairs.Raised - 10.4f, arm.Z + 6, roll: -32, scale: 1.2f))
                    c.Put(OriskasThings.Syringe(fill));
            }), X, Y, 0, Turn);
    }

    /// <summary>His waistcoat ends at it.</summary>
    private static void Belt(Clay c, Pose pose)
    {
        c.Garment(Puppets.Grandfather.Legs, 0, 0, (pose.Back(4.4f), 15.9f, 15.6f), (pose.Back(-8), 15.8f, 14));
        // A little wider than the trousers, 16.1 against 15.9, so that the leather lies on top of
        // them.
        c.Garment(Material.Leather, 0, 0, (pose.Back(4.8f), 16.1f, 15.9f), (pose.Back(1.6f), 16.1f, 15.8f));
    }

    /// <summary>One sleeve is rolled up, and below it that of his white shirt.</summary>
    private static void RolledUp(Clay c, Pose pose)
    {
        // The man given to With for this picture has sleeves in the colour of skin. So the wool
        // has to be laid on here, on the left arm as well, which looks unchanged only because it
        // is drawn again.
        Belt(c, pose);
        var wool = Puppets.Grandfather.Sleeves;
        var (shoulder, elbow) = (pose.Shoulder(1), pose.Elbow(1));
        // Reads the two variables when it is called. Once they are set to the left arm further
        // down, it would give points on that arm.
        Vector3 Down(float share) => Vector3.Lerp(shoulder, elbow, share);
        c.Rod(wool, 7.2f, 6.8f, 0, shoulder, Down(0.3f));
        c.Rod(wool.Lit(-0.12f), 7.3f, 7.3f, 0, Down(0.29f), Down(0.36f));
        c.Rod(Makings.Cloth(new(236, 232, 220)), 6.5f, 6.5f, 0, Down(0.42f), Down(0.52f));
        // The bare arm grows thinner down to the wrist. It hides the cuff of a sleeve that isn't there.
        var skin = Puppets.Grandfather.Skin;
        c.Rod(skin, 5.8f, 5.4f, 0, Down(0.5f), elbow);
        // Stops 1.5 short of the hand, measured along the forearm. Hand and elbow must not be the
        // same point, as the direction between them could not be normalised.
        c.Rod(skin, 5.4f, 4.2f, 2, elbow, pose.RightHand - Vector3.Normalize(pose.RightHand - elbow) * 1.5f);
        foreach (var side in new[] { -1, 1 })
            c.Rod(Puppets.Grandfather.Legs, 8.8f, 6.4f, 0, pose.Hip(side), pose.Knee(side));
        foreach (var side in new[] { -1, 1 })
            c.Rod(Puppets.Grandfather.Legs, 6.4f, 4.8f, 3, pose.Knee(side), pose.Foot(side).Place);
        // The other one stays as it is.
        (shoulder, elbow) = (pose.Shoulder(-1), pose.Elbow(-1));
        var hand = pose.LeftHand;
        var way = Vector3.Normalize(hand - elbow);
        c.Rod(wool, 7.2f, 6.2f, 0, shoulder, elbow);
        c.Rod(wool, 6.2f, 5.8f, 0, elbow, hand - way * 2);
        // The cuff covers the sleeve's end: the sleeve stops 2 before the hand, the cuff runs from
        // 4 to 1.5 before it and is thicker.
        c.Rod(wool.Lit(-0.16f), 6.5f, 6.5f, 0, hand - way * 4, hand - way * 1.5f);
        c.Ball(Material.Leather, elbow + new Vector3(-2.6f, 1, 1.6f), new Vector3(4.6f, 5.4f, 5));
    }
}

/// <summary>What stands on the small table, as one sees it from the chair.</summary>
internal static class Saucers
{
    /// <summary>
    /// Saucer and biscuit are tilted by the same value. With different ones the biscuit would not
    /// seem to lie on the saucer.
    /// </summary>
    private const float Above = 26;

    public static Sculpture Mint { get; } = new Sculpture(c =>
    {
        c.Turned(SurgeryMaterials.MintEnamel, "M0 0L4 0L9.6 -1.8L9.8 -2.4L0 -1Z", 0.25f);
        c.Hoop(SurgeryMaterials.CreamEnamel, -2.3f, 8.8f, 0.2f);
    }).Seen(0, Above);

    public static Sculpture Biscuit { get; } = new Sculpture(c =>
    {
        // The quarter turn lays the biscuit flat.
        using (c.At(0, 0, 0, 0, -90, 0, 0.66f))
            c.Put(OriskasThings.Biscuit);
    }).Seen(0, Above);
}
