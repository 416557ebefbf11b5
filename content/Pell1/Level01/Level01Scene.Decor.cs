using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Pell_Common;
using Pell_Common.Pell_Level_1;

namespace BrindleCove.Content.Pell1.Level01;

// What is there for the eye only.
public sealed partial class Level01Scene
{
    /// <summary>What looks useful and isn't. All else lies over it.</summary>
    private void Remarks()
    {
        kitchen.ByLight.Area("front door", 160, 306, 110, 590).Says("Pell_L1_Inter_41");
        kitchen.ByLight.Area("dark painting", 1450, 180, 190, 150).Says("Pell_L1_Inter_42");
        kitchen.ByLight.Area("dresser", 1690, 220, 230, 680).Says("Pell_L1_Inter_43");
        attic.ByLight.Area("books", 160, 450, 125, 430).Says("Pell_L1_Inter_44");
        attic.ByLight.Area("tools", 680, 400, 220, 120).Says("Pell_L1_Inter_45");
        garage.Area("tools", 422, 190, 218, 258).Says("Pell_L1_Inter_45");
        garage.Area("gate", 710, 134, 780, 640).Says("Pell_L1_Inter_46");
        workshop.Area("clocks", 680, 182, 330, 270).Says("Pell_L1_Inter_47");
    }

    /// <summary>Something that moves a little when it is touched. What swings hangs at the middle of its upper edge.</summary>
    private void TapDecoration(Thing thing, ShakeEffect effect, SoundRecipe sound)
    {
        if (effect == ShakeEffect.ShakeRotation)
            thing.Object.Box!.MovePivot(new(0.5f, 1));
        var motion = thing.Sounds(sound).Object.Add<TapandPlay_1>();
        (motion.objectToAnimate, motion.Effect) = (thing.Object, effect);
        thing.Clicked.Calls(motion.OnButtonClick);
    }

    /// <summary>Shows by an arrow of light that a way leads to another room.</summary>
    /// <param name="angle">0 points up, 90 to the left.</param>
    private Thing LeadsOn(Thing way, float angle)
    {
        var arrow = way.Object.Put<Image>("arrow").At(Side.Bottom, 0, 24, 84, 95);
        (arrow.Picture, arrow.TakesHits, arrow.Object.LocalAngle) = (Use(Level01Paintings.WayArrow), false, angle);
        var glow = arrow.Object.Add<Animator>();
        glow.Entry = "glows";
        glow.Clip("glows", 2.4f).Looping().Fade(arrow.Object, 0.3f, until: 1.2f, ease: Ease.InOutSine).Fade(arrow.Object, 1, ease: Ease.InOutSine);
        return way;
    }

    /// <summary>Shines about a place that is worth a look.</summary>
    private static Thing Sparkle(Place place, int x, int y) => Floating(place, ParticlePreset.Sparkle, x, y, 110, 110);

    private static Thing Dust(Place place, int x, int y, int width, int height) => Floating(place, ParticlePreset.Dust, x, y, width, height);

    private static Thing Floating(Place place, ParticlePreset preset, int x, int y, int width, int height)
    {
        Thing thing = place.Group($"{preset} at {x}");
        thing.Object.AddBox().Anchor(0, 1);
        (thing.Object.Box!.Size, thing.Object.Box.Offset) = (new(width, height), new(x, -y));
        var particles = thing.Object.Add<Particles>();
        (particles.Preset, particles.Area) = (preset, new(width, height));
        return thing;
    }

    /// <summary>Grandfather's hand on a sheet of paper.</summary>
    private static void Letter(Thing sheet, string text)
    {
        var words = sheet.Object.Write("", TextStyles.Body.At(34).Centred().Shrinking(0.7f), Palette.Ink).At(Side.Middle, 0, 10, 440, 420).Object;
        words.Add<LocalizeText>().LocalizationKey = text;
    }

    /// <summary>Comes and goes like sparks.</summary>
    private static void Flickers(Thing thing)
    {
        var flicker = thing.Object.Add<Animator>();
        flicker.Entry = "flickers";
        var clip = flicker.Clip("flickers", 1.9f).Looping();
        foreach (var (time, opacity) in new[] { (0f, 1f), (0.12f, 0.1f), (0.2f, 0.9f), (0.34f, 0), (0.9f, 0.8f), (1, 0.2f), (1.08f, 1), (1.3f, 0) })
            clip.Fade(thing.Object, opacity, time, time);
    }
}
