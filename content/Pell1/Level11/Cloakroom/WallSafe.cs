/*
 * Sets up the wall safe and the portrait beside it, and models the safe with its loose pieces.
 * Dropping the stethoscope on the door makes the knob usable; three clicks in order then turn it,
 * and the last one removes knob, stethoscope and door and shows the tip box. Door, knob and
 * stethoscope are separate pieces laid over the open safe, so opening it means taking them away.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtSafe()
    {
        var ajar = cloakroom.Part(CloakroomRoom.SafeOpen).Hidden();
        var safe = ZoomShot(25, cloakroom.Area("wall safe", 776, 370, 138, 138), WallSafe.Ground);
        var listen = StepsIn(29, safe);
        // The turns have to come in order. Each click hides its own grip and shows the next, so
        // one grip at a time can be clicked.
        var dial = StepsIn(36, safe, inOrder: true);
        var box = safe.Collectable(TipBox, WallSafe.TipBox).Hidden();
        var door = safe.Part(WallSafe.Door);
        var knob = safe.Part(WallSafe.Knob);
        var coughs = safe.Part(WallSafe.StethoscopeOnTheSafe).Hidden();
        // The area is a square about (630, 430), the middle of the door. Its half side of 384 just
        // takes in the door, whose radius is 26.4 at 14 to the unit, about 370.
        var listens = safe.Area("door that is listened to", 246, 46, 768, 768).Says("Pell_L11_TurnAndListen").Hidden();
        // Three areas in the same place, centred on the knob at (630, 430), one for each turn.
        // They stay hidden until the stethoscope is on the door.
        var grips = Enumerable.Range(1, 3).Select(turn => safe.Area($"knob, turn {turn}", 500, 300, 260, 260).Hidden()).ToArray();
        listen.Drop(Stethoscope, SKRectI.Create(246, 46, 768, 768)).Says(Remark(22)).Sounds(InterfaceSounds.SmallClick)
            .Plays(0.4f, clip => clip.Appear(coughs)).Shows(listens, grips[0])
            .Started.Says(Remark(23));
        dial.Click(grips[0]).Sounds(HouseSounds.GearTurns).Plays(0.7f, clip => Ticks(clip, knob, -70)).Hides(grips[0])
            .Shows(grips[1]);
        dial.Click(grips[1]).Sounds(HouseSounds.GearTurns).Plays(0.7f, clip => Ticks(clip, knob, 40)).Hides(grips[1])
            .Shows(grips[2]).Completed.Says("Pell_L11_Warmer");
        // The times overlap on purpose: the knob turns until 0.5, the cough comes at 1.2, the
        // stethoscope goes from 1.6 to 1.9, and knob and door go together from 2 to 2.7 with the
        // sound of the lock. If knob and door had different times, the knob would hang in the air.
        dial.Click(grips[2]).Sounds(HouseSounds.GearTurns)
            .Plays(2.8f, clip => Ticks(clip, knob, -110).At(1.2f, Sound(MuseumSounds.Cough).Play).Vanish(coughs, 1.6f, 1.9f)
                .Vanish(knob, 2, 2.7f).Vanish(door, 2, 2.7f).At(2, Sound(HouseSounds.LockOpens).Play))
            .Hides(grips[2], listens).Shows(box, ajar);
        ZoomShot(26, cloakroom.Area("portrait", 964, 190, 184, 260), Portrait.Ground).Refuses("Pell_L11_Founder");

        OpenTipBox();
    }

    /// <summary>
    /// The notch sounds at 0.5, just when the turn ends; a change to one number needs the other.
    /// The sign of the angle gives the direction, so the three turns of -70, 40 and -110 go to and
    /// fro.
    /// </summary>
    private AnimationClip Ticks(AnimationClip clip, Thing knob, float degrees) =>
        clip.Turn(knob, degrees, until: 0.5f).At(0.5f, Sound(HouseSounds.LockNotch).Play);
}

/// <summary>A round black door without a number, worn bright in the middle.</summary>
internal sealed class WallSafe() : SmallSet(MuseumLight.Cloakroom, centimetre: 14, above: 4, far: 150)
{
    private static readonly Material Iron = Material.Iron.Of(new(98, 92, 112)), Black = Material.Iron.Of(new(70, 66, 86)) with { Gloss = 0.6f };

    private static readonly WallSafe View = new();
    public static Painting Ground { get; } = View.Background("wall-safe");
    public static Painting TipBox { get; } = View.Part("safe-tip-box");
    public static Painting Door { get; } = View.Part("safe-door");
    public static Painting Knob { get; } = View.Part("safe-knob");
    public static Painting StethoscopeOnTheSafe { get; } = View.Part("stethoscope-on-the-safe");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // The block is hollowed by a round cut of radius 24.6. The door of 26.4 covers its
            // edge and stays within the steel ring of 27.
            c.Block(Iron, new(0, 0, -14), new(110, 80, 28), 1);
            using (c.At(0, 0, -10, 0, 90))
                c.Turned(Iron.Lit(-0.35f), "M0 -13L24.6 -13L24.6 13L0 13Z", 0.6f, cut: true);
            c.Ring(Material.Steel.Lit(0.1f), new(0, 0, 0.4f), 27, 1.7f);
            for (var i = 0; i < 12; i++)
            {
                // Twelve bolts, 30 degrees apart. The added half step puts the first at 15
                // degrees, so none lies straight above or beside the middle.
                var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 12);
                c.Ball(Material.Steel, new(sin * 30.6f, cos * 30.6f, 0.4f), new Vector3(1.2f, 1.2f, 0.8f));
            }
            c.Block(Iron.Lit(0.1f), new(0, 13.6f, -11), new(44, 1.8f, 22), 0.5f);
            foreach (var y in new[] { -7f, 7 })
                c.Rod(Material.Steel, 2.2f, 2.2f, 0, new(-29, y - 4, 2.4f), new(-29, y + 4, 2.4f));
            c.Web(new(-16, -16, -9), 13, 1, 1);
        });
        // These belong to the safe itself and are visible as soon as the door is gone; the tip box
        // is apart because it can be taken.
        set.Put(Finds.Books, -13, 12.6f, -15, turn: 24, scale: 0.55f);
        set.Put(Finds.Medal, 16, 1, -18, scale: 0.8f);
        set.Put(MuseumClay.Spider, -7.6f, -8, -8.6f, scale: 0.8f);
        set.Apart("safe-tip-box", MuseumThings.TipBox, 1, 12.6f, -7, turn: -6, scale: 1.05f);
        set.Apart("safe-door", new(c =>
        {
            // The outline is turned about its axis into a disc, and the 90 degrees tip that disc
            // over to face the player.
            using (c.At(0, 0, 2, 0, 90))
                c.Turned(Black, "M0 -3L25 -3L26.4 0L25 3L0 3Z", 1);
            c.Ring(Material.Steel, new(0, 0, 5.6f), 24, 0.9f);
            c.Ring(Black.Lit(0.24f), new(0, 0, 5.8f), 20.4f, 0.7f);
            c.Block(Material.Brass, new(0, 14, 6.2f), new(17, 7, 1.4f), 0.7f);                   // who made it
            using (c.At(0, 14, 7, roll: 38, scale: 0.05f))
                c.Cut(Material.Brass.Lit(-0.4f), Engraving.SwallowOutline, 14, 3);
            foreach (var x in new[] { -6.4f, 6.4f })
                c.Ball(Material.Steel, new(x, 14, 6.9f), 0.6f);
            foreach (var (x, y, length) in new[] { (9f, -12f, 5f), (11, -9.6f, 3), (-12, 9, 4), (13, 8, 3.4f) })       // keys that slipped
                c.Rod(Black.Lit(0.4f), 0.16f, 0.08f, 0, new(x, y, 6), new(x + length, y + length * 0.4f, 6));
            c.Ball(Material.Steel.Lit(-0.1f), new(0, 0, 4.6f), new Vector3(10.6f, 10.6f, 0.9f));
            foreach (var y in new[] { -7f, 7 })
                c.Block(Black.Lit(0.1f), new(-25, y, 4), new(11, 4, 2), 0.7f);
            c.Blush(Black, new(140, 130, 150, 150), new(0, 0, 5), 17);
        }), 0, 0, 0);
    }

    /// <summary>What is on the door is seen with it only.</summary>
    protected override void Air(Scenery s)
    {
        // The knob is kept off the door so that it can turn alone. Its place is given in pixels of
        // the picture and has to match the grips in AtSafe.
        s.Apart("safe-knob", p => p.PutAt(new Sculpture(c =>
        {
            using (c.At(0, 0, 0, 0, 90))
                c.Turned(Material.Steel.Lit(0.15f), "M0 -1L7 -1L6.4 2L0 2Z", 0.7f);
            // Twenty-four marks, 15 degrees apart, make the turning of a round knob visible.
            for (var i = 0; i < 24; i++)
                using (c.At(0, 0, 2, roll: i * 15))
                    c.Rod(Material.Steel.Lit(-0.3f), 0.2f, 0.2f, 0, new(0, -6.3f, 0), new(0, -5.4f, 0));
            c.Block(Material.Steel.Lit(0.05f), new(0, 0, 3.4f), new(3.2f, 12, 4), 1.4f);
        }), 630, 430, 14.6f, Footing.Lying));
        s.Apart("stethoscope-on-the-safe", p =>
        {
            p.Ball(432, 392, 17, Material.Steel.Lit(0.2f));
            p.Put(new Prop(MuseumThings.Stethoscope) { Turn = 8 }, 385, 560, 430, Footing.Hanging);
        });
    }
}
