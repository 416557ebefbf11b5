/*
 * Sets up how the dragonfly is found and mended, in three places that hand items on. UnderGlass
 * gives out body and wings once the suction cup has lifted the dome, WarmWax turns the wax into a
 * spoonful over the burner, and Repair uses the body as a bench for wings, spring, wax and lens.
 * The methods only wire up steps, pictures and sounds; the player's drags and clicks run them
 * later. What joins the three is item ids such as Body and SpoonOfWax, not references.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

// "T. Harrow, aged twelve. Never flew." Wings, heart, and last of all the eye.
public sealed partial class Level11Scene
{
    private void TheDragonfly()
    {
        UnderGlass();
        WarmWax();
        Repair();
    }

    private void UnderGlass()
    {
        var lies = workshop.Part(Level11Paintings.DragonflyOnVelvet);
        var wingsOnIt = Level11Paintings.WingsOnVelvet.Select(wing => workshop.Part(wing)).ToArray();
        var dome = workshop.Part(Level11Paintings.GlassDome);
        var velvet = ZoomShot(19, workshop.Area("dragonfly under glass", 950, 426, 250, 230), Level11Paintings.DragonflyCase);
        Letter(velvet.Area("label", 400, 730, 460, 112).Says(Remark(16)), "Pell_L11_Label", width: 430);
        var lift = Sequence(21, velvet);
        // One index serves three lists: the wing's id, its picture in the case and its twin in the
        // workshop. If their orders differ, taking one wing hides another.
        var wings = Level11Paintings.CaseWings.Select((wing, i) => velvet.Collectable(FirstWing + i, wing).Hidden().Hides(wingsOnIt[i])).ToArray();
        var body = velvet.Collectable(Body, Level11Paintings.CaseBody).Hidden().Hides(lies);
        body.Taken.Calls(Hub.ShowAlphaText, Remark(16));
        Thing[] underIt = [.. wings, body];
        var seen = velvet.Group("seen through the glass");
        foreach (var picture in Level11Paintings.CaseWings.Append(Level11Paintings.CaseBody))
            seen.Part(picture);
        var glass = velvet.Part(Level11Paintings.CaseDome);
        // The pictures behind the glass go in the same step in which the collectables come, so
        // body and wings are not seen twice. The dome goes here and in the wide view.
        lift.Drop(SuctionCup, SKRectI.Create(80, 20, 1100, 790)).Says(Remark(15)).Sounds(MuseumSounds.Plop).Plays(0.9f, clip => clip.Vanish(glass)).Hides(glass, seen, dome).Shows(underIt);
    }

    private void WarmWax()
    {
        var burner = Container(2, Burner, Level11Paintings.Velvet);
        var melt = Sequence(17, burner);
        burner.Part(Level11Paintings.PanelBurner);
        var spoon = Empties(Burner, burner.Collectable(SpoonOfWax, Level11Paintings.PanelSpoonOfWax).Hidden());
        // The spoon stays hidden until the wax is dropped here. Repair asks for SpoonOfWax at the
        // eye, so this step has to come before that one.
        melt.Drop(Wax, SKRectI.Create(330, 200, 620, 560)).Says(Remark(13)).Sounds(HouseSounds.Sparks).Shows(spoon);
    }

    private void Repair()
    {
        var bench = Container(3, Body, Level11Paintings.Velvet).Refuses("Pell_L11_HowItIsBuilt");
        var mend = Sequence(15, bench);
        var mounted = Level11Paintings.PanelWings.Select(wing => bench.Part(wing).Hidden()).ToArray();
        var body = bench.Part(Level11Paintings.PanelBody);
        var inside = bench.Part(Level11Paintings.PanelOpenBack).Hidden();
        var spring = bench.Part(Level11Paintings.PanelMainspring).Hidden();
        var wax = bench.Part(Level11Paintings.PanelWaxInTheEye).Hidden();
        var whole = Empties(Body, bench.Collectable(Flier, Level11Paintings.PanelDragonfly).Hidden());
        const string tooThick = "Pell_L11_JarTooThick";
        for (var wing = 0; wing < Dragonfly.Wings; wing++)
        {
            // Copied for the lambda below. A for loop has one variable for all its rounds, so a
            // lambda reading wing later would find its last value, Dragonfly.Wings. These two are
            // new in each round: shivers is 1.5 for the first wing, 2.5 for the second.
            var (place, shivers) = (mounted[wing], 1.5f + wing);
            var shoulder = mend.Drop(FirstWing + wing, Level11Paintings.PanelWings[wing].Area).Says(Remark(17)).Refuses(tooThick, JarBottom).Sounds(InterfaceSounds.BrassLatch)
                .Plays(0.9f, clip => Shivers(clip.Appear(place, until: 0.3f), body, shivers)).Shows(place);
            // Ids count from zero and the script's names from one: wing 0 reports
            // Wing1HasCollected. The script matches on this text, so it is part of the contract.
            shoulder.Started.Calls(script.ShowWingsCountDetectotherObjects, $"Wing{wing + 1}HasCollected");
            for (var other = 0; other < Dragonfly.Wings; other++)
                shoulder.Refuses("Pell_L11_OtherShoulder", FirstWing + other);
        }
        var back = bench.Group("back");
        // The whole group starts hidden, flap and all, and nothing in this method shows it again.
        // The script gets the object on the next line.
        back.Object.Hide();
        script.BTNopenpanel = back.Object;
        var flap = back.Part(Level11Paintings.PanelBackFlap);
        // The spring goes where the flap was, so it borrows the flap's area. Wax and lens share
        // the eye's area and are told apart by item and by step.
        var (heart, eye) = (Level11Paintings.PanelBackFlap.Area, Level11Paintings.PanelWaxInTheEye.Area);
        mend.Click(flap).Later().Sounds(InterfaceSounds.SmallClick).Plays(0.4f, clip => clip.Appear(inside, until: 0.1f).Vanish(flap)).Hides(flap).Shows(inside).ThenNext();
        mend.Drop(Spring, heart).Later().Says(Remark(17)).SaysFirst("Pell_L11_HeartWaits").Refuses(tooThick, JarBottom).Sounds(HouseSounds.GearTurns).Plays(0.9f, clip => Shivers(clip.Appear(spring), body, 6)).Shows(spring).ThenNext()
            .Started.Calls(Hub.ShowAlphaText, "Pell_L11_HeartTicks");
        mend.Drop(SpoonOfWax, eye).Later().Says(Remark(17)).SaysFirst("Pell_L11_EyeWaits").Refuses(tooThick, JarBottom).Sounds(MuseumSounds.Plop).Plays(0.5f, clip => clip.Appear(wax)).Shows(wax).Started.Calls(script.GlueGunHasDropped).Calls(Hub.ShowAlphaText, "Pell_L11_SeesNothing");
        // The finished dragonfly is one picture, so each loose piece beneath it has to go, the
        // four mounted wings too. The flap is not listed because its own click has already hidden
        // it.
        mend.Drop(Lens, eye).Later().Says(Remark(45)).SaysFirst("Pell_L11_LensSlips").Refuses(tooThick, JarBottom).Sounds(MuseumSounds.Wings).Hides([body, inside, spring, wax, .. mounted]).Shows(whole);
    }

    /// <summary>With each wing a little more.</summary>
    private static void Shivers(AnimationClip clip, Thing body, float degrees)
    {
        // Six turns of 0.08 seconds, left and right by turns, end to end from 0.3 to 0.78. The
        // first 0.3 seconds are left for a wing to appear.
        for (var i = 0; i < 6; i++)
            clip.Turn(body.Object, i % 2 == 0 ? degrees : -degrees, 0.3f + i * 0.08f, 0.38f + i * 0.08f);
        // Brings the body back to zero, or it would stay tilted by the last turn. It ends at 0.9,
        // so a clip that uses Shivers has to last that long, as the ones above do.
        clip.Turn(body.Object, 0, 0.8f, 0.9f);
    }
}
