using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level01;

// What nobody needs, and what is worth a look all the same.
public sealed partial class Level01Scene
{
    private const float BlinkSeconds = 0.9f;

    /// <summary>A letter in a close-up can be read. All else in there lies over it.</summary>
    private void Reads(int id, Thing letter, string text)
    {
        var view = ZoomShot(id, letter, Level01Paintings.Letter);
        var sheet = LetterOnLeather.Sheet;
        Letter(view.Spot("sheet", sheet), text);
        view.Opened.Calls(Sound(HouseSounds.Paper).Play);
    }

    /// <summary>Bubbles rise from the foam when it is touched.</summary>
    private void Foam(ZoomShot tub)
    {
        var bubbles = Bubbles(tub, 560, 300, 480, 200).Hidden();
        (bubbles.Object.Get<Particles>()!.Amount, bubbles.Object.Get<Particles>()!.StartSize) = (5, 2);
        var rise = tub.Group("rising").Object.Add<Animator>();
        rise.Clip("rise", 3).Show(bubbles.Object).Hide(bubbles.Object, 3);
        tub.Area("foam", 660, 300, 300, 200).Sounds(HouseSounds.WaterDrop).Clicked.Calls(rise.Play, "rise");
    }

    /// <summary>Far away a lamp blinks four times, and again after a while.</summary>
    private void Telescope(Thing telescope)
    {
        var view = ZoomShot(43, telescope, Level01Paintings.MountainAtNight);
        var lamp = view.Part(Level01Paintings.MountainLamp);
        var blinks = view.Object.Add<Animator>();
        blinks.Entry = "blinks";
        var clip = blinks.Clip("blinks", 8).Looping().Fade(lamp.Object, 0, until: 0);
        for (var start = 1.5f; start < 1.5f + 4 * BlinkSeconds; start += BlinkSeconds)
            clip.Fade(lamp.Object, 1, start, start + 0.2f).Fade(lamp.Object, 0, start + 0.5f, start + 0.7f);
    }
}
