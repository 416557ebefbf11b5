/*
 * Builds the films and talks of the level and hands them to script, which keeps them for their
 * turn. Each film method sets up a stage, lays its paintings in from back to front, writes timed
 * clips, and ends by calling back into script or scenes, from a clip or from a completed talk.
 * Story makes scenes and the speakers first, because the films bind to them. FirstWords then
 * prepares the shared dialogue panel for the lines at the counter.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common.Pell_Level_12;

namespace BrindleCove.Content.Pell1.Level12;

// What is told: a lift that takes a bag and stops, a photo as tall as a man, and somebody who was only waiting to be asked.
public sealed partial class Level12Scene
{
    /// <summary>
    /// Places in the order of the Dialogue calls below, counted from 0: the long talk in
    /// HalfAStepBehind, then its NoDorric line, then the cellar line in AfterTheRain. A Dialogue
    /// added in between, or the two methods called the other way round, would make PlayDialogue
    /// start the wrong talk.
    /// </summary>
    private const int AboutTheSlip = 1, AboutItsBack = 2;

    private void Story()
    {
        var music = Music(LibraryMusic.QuietPlease, fadeSeconds: 2);
        AllTasks(Level12Paintings.Tasks);
        var scenes = script.Object.AddChild("cut-scenes").Add<firstCutSCene>();
        (scenes.Manager, scenes.Dialogues) = (script, Dialogues);
        script.startTextObject = Opening("Pell_L12_Start_0", BeforeNine.Ground, script.OnStartTextOver);
        script.startCutScene = BagsGoByLift(scenes);
        script.StartendCanvas = Paper("Pell_L12_Start_1", script.SkiptheVoicefirstone);
        script.ThreeFriends = PhotoGrowsSharp(music);

        var (velmira, quill) =
            (Person("Pell_Common_Velmira", Cast.Velmira), Person("Pell_L12_Char2_Text", LibraryCast.MissQuill));
        script.midCutScene = HalfAStepBehind(scenes, velmira, quill);
        script.endCutScene = AfterTheRain(scenes, velmira);
        FirstWords(velmira, quill);
    }

    private SceneObject BagsGoByLift(firstCutSCene scenes)
    {
        var hall = Stage(LiftAtNine.Ground);
        // The same opening as LiftAtNine.Shaft, here as corner and size: 250 + 570 = 820 and 150 +
        // 700 = 850. Change both together, or the moving load no longer fits the painted shaft.
        var shaft = hall.Framed("shaft", SkiaSharp.SKRectI.Create(250, 150, 570, 700));
        var ropes = LiftAtNine.RopesOfTheLift;
        // The lower end of the ropes is set at 680, within the board under the bag, which is
        // painted from 660 to 704. The clip below moves both alike, so they stay joined.
        SceneObject[] load =
            [shaft.Part(ropes, ropes.Place.X, 680 - ropes.Height).Object, shaft.Part(LiftAtNine.BagInTheLift).Object];
        hall.Part(LiftAtNine.FrameOfTheLift);
        hall.Part(LiftAtNine.MissQuillAndHerList);
        var tick = hall.Part(LiftAtNine.TickOnTheList).Hidden();
        var film = hall.Object.Add<Animator>();
        film.Entry = "nine";
        var clip = FromBlack(film.Clip("nine", 7), 0.8f);
        foreach (var part in load)
        {
            // The load goes to -250, springs back by 12 to -238 and settles at -250 again, all
            // measured from where it began.
            clip.Shift(part, 0, -250, 1.4f, 2.8f, Ease.InOutSine)
                .Shift(part, 0, -238, 2.8f, 2.95f).Shift(part, 0, -250, 2.95f, 3.1f);
        }
        // Black reaches 1 at second 7 and is set back to 0 in that same second, along with the
        // callback. The films share this cover, and it would otherwise stay over whatever is shown
        // next.
        clip.At(0.1f, Sound(Kit.Sound.Music.CutScene).Play).At(1.4f, Sound(LibrarySounds.LiftStops).Play)
            .At(4.2f, Sound(InterfaceSounds.SliderTick).Play).Appear(tick, 4.2f, 4.5f).Fade(Black, 1, 6.2f, 7)
            .Fade(Black, 0, 7, 7).At(7, scenes.StartCutSceneEnded);
        return hall;
    }

    /// <summary>Hats first, then hands, then trunks. The boots come last.</summary>
    private SceneObject PhotoGrowsSharp(SceneObject music)
    {
        var wall = Stage(AsTallAsAMan.Ground);
        var blurred = wall.Part(AsTallAsAMan.PhotoOutOfFocus).Hidden();
        // The spread runs the Select at once, so the sharp layers are laid in before Velmira. Left
        // lazy, they would be made only when the clip walks through them, after her.
        Thing[] sharp = [.. new[] { AsTallAsAMan.PhotoHats, AsTallAsAMan.PhotoHands, AsTallAsAMan.PhotoBoots }
            .Select(part => wall.Part(part).Hidden())];
        wall.Part(AsTallAsAMan.VelmiraBeforeThePhoto);
        var film = wall.Object.Add<Animator>();
        film.Entry = "grows sharp";
        var clip = FromBlack(film.Clip("grows sharp", 10), 0.6f).Hide(music).At(0.6f, Sound(HouseSounds.LampOn).Play)
            .Appear(blurred, 0.7f, 1.1f);
        // Each layer takes 1.1 seconds and the next starts 0.1 after it: 1.6 to 2.7, 2.8 to 3.9,
        // 4.0 to 5.1. The text at 5.6 waits for the last of them.
        foreach (var (i, part) in sharp.Index())
            clip.Appear(part, 1.6f + i * 1.2f, 2.7f + i * 1.2f);
        clip.At(5.6f, Hub.ShowAlphaText, Line(31)).Show(music, 6.4f).Fade(Black, 1, 9.2f, 9.9f).Fade(Black, 0, 10, 10)
            .At(10, script.PhotoSeen);
        return wall;
    }

    /// <summary>The tone still hangs in the air.</summary>
    private SceneObject HalfAStepBehind(firstCutSCene scenes, Speaker velmira, Speaker quill)
    {
        var room = Stage(BehindHer.Ground);
        var seen = room.Part(BehindHer.MissQuillInTheLight).Hidden();
        var (left, right) = (room.Part(BehindHer.VelmiraLooksLeft), room.Part(BehindHer.VelmiraLooksRight).Hidden());
        var slip = Slip(room, BehindHer.SlipOfPaper, "Pell_L12_Slip_0");
        // The same parts once more, in a group that script can reach. The clips drive both sets
        // alike, so the film runs the same in either setting.
        var shelves = room.Group("among books");
        script.AmongBooks = shelves;
        shelves.Part(BehindHer.GroundAmongBooks);
        var seenThere = shelves.Part(BehindHer.MissQuillInTheLightAmongBooks).Hidden();
        var (leftThere, rightThere) =
            (shelves.Part(BehindHer.VelmiraLooksLeftAmongBooks), shelves.Part(BehindHer.VelmiraLooksRightAmongBooks).Hidden());
        var slipThere = Slip(shelves, BehindHer.SlipOfPaperAmongBooks, "Pell_L12_Slip_0");
        var film = room.Object.Add<Animator>();
        film.Entry = "yes";
        var (yes, paper) = (FromBlack(film.Clip("yes", 5), 0.8f), film.Clip("slip", 1.4f));
        foreach (var (toLeft, toRight, quillSeen) in new[] { (left, right, seen), (leftThere, rightThere, seenThere) })
        {
            yes.Show(toRight, 1.8f).Hide(toLeft, 1.8f).Show(toLeft, 3.1f).Hide(toRight, 3.1f)
                .Appear(quillSeen, 3.9f, 4.4f);
            // Sets again what "yes" ended with, so that this clip gives the right picture by
            // itself.
            paper.Show(toLeft).Show(quillSeen);
        }
        yes.At(4.6f, scenes.ShowMidText);
        paper.Appear(slip, until: 0.6f).Appear(slipThere, until: 0.6f).At(1.4f, Dialogues.PlayDialogue, AboutTheSlip);

        // A speaker's place here is the number of the line: the first says Pell_L12_Mid_0, the
        // ninth Pell_L12_Mid_8. Adding or moving one changes who says what.
        Speaker[] who = [quill, velmira.Surprised, quill, velmira, quill.Surprised, quill.Worried, velmira, quill.Glad, quill];
        Dialogue([.. who.Select((speaker, line) => (speaker, $"Pell_L12_Mid_{line}"))]).onTextCompleted.Calls(film.Play, "slip");
        Dialogue((velmira.Surprised, "Pell_L12_NoDorric")).onTextCompleted.Calls(scenes.MidCutSceneEnded);
        return room;
    }

    /// <summary>Button has waited below the porch. Behind the window somebody small rings a bell.</summary>
    private SceneObject AfterTheRain(firstCutSCene scenes, Speaker velmira)
    {
        var street = Stage(LibraryStreet.Ground);
        var quill = street.Part(LibraryStreet.MissQuillBehindTheWindow).Hidden();
        street.Part(LibraryStreet.BellBehindTheWindow);
        street.Part(LibraryStreet.ButtonBelowThePorch);
        street.Part(LibraryStreet.VelmiraWithTheSlip);
        var back = Slip(street, LibraryStreet.BackOfTheSlip, "Pell_L12_Slip_1");
        var film = street.Object.Add<Animator>();
        film.Entry = "after the rain";
        var cellar = Dialogue((velmira.Worried, "Pell_L12_Cellar"));
        (cellar.canUseAnimator, cellar.cutsceneAnimator) = (true, film);
        // The bell at 1.6 comes before Miss Quill at 2, who appears in answer to it. Black is
        // still at 1 when EndcutSceneEnded is called; this clip doesn't take it back.
        FromBlack(film.Clip("after the rain", 7.8f), 0.8f).At(0.1f, Sound(Kit.Sound.Music.CutScene).Play)
            .At(1.6f, Sound(LibrarySounds.DeskBell).Play).Appear(quill, 2, 2.3f).Appear(back, 4.2f, 4.7f)
            .At(6, Dialogues.PlayDialogue, AboutItsBack).Fade(Black, 1, 7, 7.8f).At(7.8f, scenes.EndcutSceneEnded);
        return street;
    }

    /// <summary>Paper and words, which come as one, above the heads of those who speak about them.</summary>
    private static Thing Slip(Place film, Painting paper, string text)
    {
        var slip = film.Group("slip");
        Letter(slip.Part(paper), text, by: TextStyles.OldHand.At(42), x: 12, width: paper.Width - 150);
        return ((Thing)slip).Hidden();
    }

    /// <summary>Two lines at the counter, led by the script. They have a button of their own: Velmira says thank you.</summary>
    private void FirstWords(Speaker velmira, Speaker quill)
    {
        (script.dialoguePanel, script.charName, script.Dialog) =
            (Dialogues.dialoguePanel!, Dialogues.charNameText!, Dialogues.dialogueText!);
        (script.velmiraAkka, script.libraryAkka) = (velmira.Portrait, quill.Portrait);
        velmira.Portrait.Show();
        script.dialogueText = [Said(0), Said(1)];
        (script.charName.LocalizationKey, script.Dialog.LocalizationKey) = (velmira.Name, script.dialogueText[0]);
        // Here script leads the talk, so its own buttons take the place of these. Only the buttons
        // are hidden: their parent stays, because Answer puts the new ones into it.
        foreach (var button in new[] { Dialogues.nextDialogueBtn!, Dialogues.previousDialogueBtn!, Dialogues.skipBtn!, Dialogues.closeBtn! })
            button.Object.Hide();
        script.skipBtn = Answer("Pell_L12_Thanks");
        var next = Answer("Speech_Next");
        next.Clicked.Calls(script.NextToDialogue);
        script.nextBtn = next.Object;
        script.skipBtn.Clicked.Calls(script.BG1_SkipKeyAkkaDialoguePanel);

        PushButton Answer(string text)
        {
            // Both answers get the same corner and start hidden, so one would cover the other if
            // they were shown together.
            var button = Dialogues.nextDialogueBtn!.Object.Parent!.Button(text, plate: Plate.Main).At(Side.TopEnd, 20, 22, 236, 76);
            button.Object.Localized().Hide();
            return button;
        }
    }
}
