/*
 * Lets the player wind the bedside lighthouse and so light it, which brings out the crayon
 * drawings. Lighthouse lays the click areas, then gives the close view two steps: dropping the
 * winding key makes the key appear in the lamp, and clicking that key turns it, shows the lit lamp
 * and calls the script. LampView supplies the pictures: Build places the sculptures, Air adds the
 * light. A name given to View.Part or View.Detail has to match the one used in Build or Air.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void Lighthouse()
    {
        var (drawings, wall) = AtCrayonWall();
        ward.Area("glowing lighthouse", 1066, 440, 80, 180).Says("Pell_L7_LampTurns");
        var lamp = ZoomShot(16, ward.Area("lighthouse lamp", 1060, 440, 90, 190), LampView.Ground);
        lamp.Area("egg", 200, 460, 170, 270).Says("Pell_L7_Egg").Refuses("Pell_L7_EggIsTaken", Syringe);
        lamp.Area(LampView.Spoon).Says("Pell_L7_Spoon");
        var wind = StepsIn(16, lamp);
        var lit = lamp.Part(LampView.LampLit).Hidden();
        var key = lamp.Part(LampView.LampKey).Hidden();
        wind.Drop(WindingKey, SKRectI.Create(480, 560, 300, 230)).Says(Line(18)).Sounds(HouseSounds.KeyInLock)
            .Plays(0.5f, clip => clip.Appear(key));
        wind.Click(key).Sounds(HouseSounds.GearTurns).Plays(1.8f, clip =>
        {
            // Four half turns start 0.4 apart and last 0.34, so the key rests briefly between
            // them, as a hand would. The last ends at 3 * 0.4 + 0.34 = 1.54, while the light is
            // still coming up from 1.1 to 1.6, all within the clip's 1.8.
            for (var i = 0; i < 4; i++)
                clip.Turn(key, -180 * (i + 1), i * 0.4f, i * 0.4f + 0.34f, Ease.InOutSine);
            clip.Appear(lit, 1.1f, 1.6f).At(0.6f, Sound(HouseSounds.GearTurns).Play);
        }).Hides(lamp).Shows(lit, drawings, wall).Started.Calls(script.SwitchOn);
    }
}

/// <summary>A lighthouse, like ours. It is clockwork.</summary>
internal sealed class LampView() : SmallSet(ClinicLight.Ward, centimetre: 16, above: 12, far: 120)
{
    private static readonly LampView View = new();
    public static Painting Ground { get; } = View.Background("lamp");
    public static Painting Spoon { get; } = View.Detail("egg-spoon");
    public static Painting LampKey { get; } = View.Part("lamp-key");
    public static Painting LampLit { get; } = View.Part("lamp-lit");

    protected override void Build(Set set)
    {
        // The remainder by 7 gives a tint from -0.1 to 0.08 without chance, so each drawing is
        // alike. Column 2, row 1 gives 13 % 7 = 6, hence 0.08. Neighbours differ by 5 or 3, so
        // they never share a tint.
        set.Shape(c => c.Tiles(9, 6, new(0, -10, -22), new(16, 13, 2), (column, row) =>
            ClinicLight.Tile.Of(new SKColor(150, 174, 192).Lit((column * 5 + row * 3) % 7 * 0.03f - 0.1f))));
        set.Shape(c =>
        {
            c.Block(ClinicLight.Enamelled(new(190, 202, 208)), new(6, 21.6f, -2), new(74, 3.2f, 34), 1.4f);
            c.Block(ClinicLight.Enamelled(new(166, 180, 190)), new(6, 38, -3), new(68, 30, 30), 1);
            c.Ball(Material.Brass, new(6, 27, 13), 1.6f);
        });
        set.Put(WardThings.Lighthouse(isLit: false), 0, 20, 0);
        set.Put(Finds.EggCup, -21, 20, -4, turn: 20, scale: 0.9f);
        set.Named("egg-spoon", Set.Lying(Finds.Spoon, 70), -18, 20, 9, scale: 0.7f);
        set.Put(Finds.Books, 24, 20, -7, turn: -18, scale: 0.8f);
        set.Put(Finds.Thermometer, 22, 11.4f, -5, nod: -74, roll: 60, scale: 0.5f);
        set.Shape(c =>          // the head of the bed, in the corner
        {
            c.Rod(ClinicLight.Enamelled(new(206, 214, 216)), 1.8f, 1.8f, 0, new(-40, 40, -6), new(-40, -16, -6));
            c.Ball(Material.Brass, new(-40, -18.6f, -6), 2.8f);
        });
        set.Apart("lamp-key", KeyInTheLamp, 0, 16.7f, 10.6f, roll: -24, scale: 0.9f);
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p => p.Glow(630, 250, 420, ClinicLight.Red, 0.3f));
        s.Apart("lamp-lit", p =>
        {
            // The 12 and the 16 repeat the constructor's above and centimetre, so the lit lamp
            // matches the unlit one from Build in size and tilt. Change them together.
            p.PutAt(WardThings.Lighthouse(isLit: true).Seen(0, 12), Width / 2, Height / 2 + 312, 16, Footing.Free);
            p.Later(q =>
            {
                foreach (var outline in new[] { "M606 256L-200 20L-200 520Z", "M654 256L1460 20L1460 520Z" })
                    using (var beam = Paths.Parse(outline))
                        q.SoftFill(beam, ClinicLight.Red.Fade(0.3f), 22);
            });
        });
    }

    /// <summary>Only the edge of its ring is seen, across the hole.</summary>
    private static readonly Sculpture KeyInTheLamp = new(c =>
    {
        c.Rod(Material.Brass.Lit(0.16f), 1.2f, 1.2f, 0, new(-5.4f, 0, 0), new(5.4f, 0, 0));
        c.Ball(Material.Brass.Lit(0.1f), default, new Vector3(2, 2, 1.8f));
    });
}
