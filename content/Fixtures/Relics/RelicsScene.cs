/*
 * Builds a scene in the keeper's hut where older framework components are each wired to something
 * to click: a page that sounds, a gull that talks, a lamp that switches effects, scribbles to wipe
 * off and a film. Build makes the hut and its door first, because the helpers hang their areas,
 * parts and groups on the hut field. GullAtTheWindow hands back its gull, since DustInTheLight
 * animates that same thing. The components are mostly plain holders here: the helpers fill their
 * fields and lists, and clicks or clips call their methods.
 */
using BrindleCove.Content.Fixtures.KeepersHut;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.KeepersHut;
using Orvel_Kestrin;
using Pell_Common;

namespace BrindleCove.Content.Fixtures.Relics;

/// <summary>
/// Parts of the framework that bundles may bind by name, and that no level uses any more, at work in the keeper's hut. Nothing here is an
/// example: a new level has better ways to all of it.
/// </summary>
public sealed class RelicsScene : LevelScene
{
    /// <summary>
    /// Set in Build before the helpers run, so they may use it without a check; a helper called
    /// earlier would meet null.
    /// </summary>
    private Background hut = null!;

    public override string Name => "Fixtures/Relics";

    protected override bool IsInChapter => false;

    protected override string SaveName => "Relics";

    protected override int Number => 1;

    protected override string TextPrefix => "Relics";

    protected override void Build()
    {
        var script = Script<RelicsLevel>();
        script.Level = Hub;
        hut = Background(HutPaintings.Hut);
        var door = hut.Area("door", 1380, 290, 190, 520);
        // GoHome hangs on the Started event of the step and not on the door's own click, so
        // leaving goes through the step.
        StepsOn(0, door).Click(door).Started.Calls(script.GoHome);
        Hints(hut, Deed(1, Step(0, 0)));

        PageThatCrinkles();
        var gull = GullAtTheWindow();
        DustInTheLight(gull);
        Scribbles();
        SeenFromTheFerry();
    }

    private void PageThatCrinkles()
    {
        var corner = hut.Area("log book", 700, 570, 440, 260);
        var paper = corner.Object.Add<SoundManager>();
        // The clip has to be set on the component itself, because PlayCrincle is called without
        // naming a sound.
        paper.crincleAudioClip = Use(HouseSounds.Paper);
        corner.Clicked.Calls(paper.PlayCrincle).Calls(Hub.Answer);
    }

    /// <summary>It says two lines and leaves a feather.</summary>
    private Thing GullAtTheWindow()
    {
        // Serves both as the time for one line of the dialogue and as the measure for the clip
        // below, which keeps the two in step.
        const float lineSeconds = 2.4f;
        var gull = hut.Part(HutPaintings.Gull, 950, 250);
        var words = hut.Object.AddHidden("gull's words").At(Side.Middle, 60, 370, 460, 72);
        words.Add<Skin>().Kind = Skins.Cell;
        var visit = hut.Group("gull's visit").Object.Add<SceneOnOff>();
        (visit.sceneOff, visit.sceneOn) = (gull, hut.Part(HutPaintings.Feather, 960, 412).Says("Relics_Feather").Hidden());
        (visit.dialoguePanel, visit.displayDuration) = (words, lineSeconds);
        visit.Dialog = words.Write("", TextStyles.Body.At(28).Centred()).At(Side.Middle, 0, 0, 440, 60).Object.Add<LocalizeText>();
        visit.texts.AddRange(["Relics_Gull_0", "Relics_Gull_1"]);
        var leaves = visit.Object.Add<Animator>();
        // The clip lasts as long as both lines together, 2 * 2.4 = 4.8 seconds, and calls
        // sceneOnOff at its very end. The 2 is the number of entries in visit.texts, so another
        // line needs a longer clip.
        leaves.Clip("leaves", 2 * lineSeconds).At(2 * lineSeconds, visit.sceneOnOff);
        // One click starts the talk and the clip together; started apart, the change to the
        // feather would no longer fall at the end of the second line.
        gull.Clicked.Calls(visit.OnDialog).Calls(leaves.Play, "leaves").Calls(Hub.Answer);
        return gull;
    }

    /// <summary>Who pulls at the lamp sees neither the dust nor how the wind lifts the gull.</summary>
    private void DustInTheLight(Thing gull)
    {
        var hovers = gull.Object.Add<Animator>();
        hovers.Entry = "hovers";
        // The first shift reaches 12 at 1.5 seconds and the second returns to 0 by the end at 3,
        // so the loop closes without a jump.
        hovers.Clip("hovers", 3).Looping().Shift(gull, 0, 12, until: 1.5f, ease: Ease.InOutSine).Shift(gull, 0, 0, ease: Ease.InOutSine);
        var effects = hut.Group("effects").Object.Add<GraphicsManager>();
        // The gull's animator and the dust are both handed to effects, so the one call from the
        // lamp has both within its reach.
        effects.EffectAnimationControllers.Add(hovers);
        effects.ParticleEffectObjects.Add(Dust(hut, 1110, 170, 380, 420));
        hut.Area("lamp", 1190, 60, 220, 110).Sounds(HouseSounds.LockNotch).Clicked.Calls(effects.ChangeShowGraphicalEffects);
    }

    /// <summary>The keeper draws on walls while the soup boils. What is wiped off stays away.</summary>
    private void Scribbles()
    {
        var scribbles = hut.Group("scribbles").Object.Add<GraffitiManager>();
        foreach (var (sign, x, y) in new[] { ("teapot-leaves", 590, 470), ("sperm-whale", 1110, 190), ("paper-boat", 1610, 420) })
        {
            var scribble = hut.Part(HutPaintings.Scribble(sign), x, y).Sounds(HouseSounds.Cloth);
            // Count is read before the button is added on the next line, so it is the index which
            // that button is about to get: 0, 1, then 2. Adding first would shift each number by
            // one.
            scribble.Clicked.Calls(scribbles.OnClickGraffiti, scribbles.Graffiti.Count);
            scribbles.Graffiti.Add(scribble.Button!);
        }

        scribbles.GraffitiCollectCanvas = Below("wiped off", LevelLayer.Banner).AddHidden("count").Filling();
        // With an offset of -700 and a width of 260 the panel ends 440 outside the start edge, so
        // at this place it is out of view even when its canvas shows.
        var panel = scribbles.GraffitiPanel = scribbles.GraffitiCollectCanvas.Surface(Skins.Cell).At(Side.Start, -700, 0, 260, 110).Object;
        panel.Thing(Use(HutPaintings.IconInCrate(0))).At(Side.Start, 24, 0, 90, 90);
        scribbles.CollectText = panel.Write("0", TextStyles.PageTitle.At(56).Centred()).At(Side.End, 24, 0, 100, 80);
    }

    /// <summary>A film of the older kind: its clip begins the conversation, and waits until it is over.</summary>
    private void SeenFromTheFerry()
    {
        var view = Stage(HutPaintings.Night);
        view.Object.Name = "seen from the ferry";
        var sails = view.Object.Add<Animator>();
        var films = hut.Group("films").Object.Add<BaseCutsceneManager>();
        // Canvas and animator are added to their lists side by side, so both stand at index 0, the
        // number that the ferry passes on.
        films.CutsceneBlockCanvas.Add(view);
        films.CutsceneAnimator.Add(sails);

        films.IsNoVoiceover = true;
        (films.DialoguePanel, films.CharName, films.Dialog) = (Dialogues.dialoguePanel, Dialogues.charNameText, Dialogues.dialogueText);
        (films.NextButton, films.PreviousButton) = (Dialogues.nextDialogueBtn, Dialogues.previousDialogueBtn);
        (films.SkipButton, films.CloseButton) = (Dialogues.skipBtn, Dialogues.closeBtn);
        // Name and portrait go into two lists in the same turn, so an index means the same person
        // in both: 0 is Mum and 1 is Velmira.
        foreach (var who in new[] { Person("Pell_Common_Mom", Cast.Mum), Person("Pell_Common_Velmira", Cast.Velmira) })
        {
            films.CharacterTexts.Add(who.Name);
            films.CharactersImage.Add(who.Portrait);
        }
        films.Texts.AddRange(["Relics_Film_0", "Relics_Film_1"]);
        // The only order added, so it stands at index 0, which is what the clip passes to
        // PlayDialogInTheCutscene.
        films.OrderID.Add(new() { Name = "about the tower", OrderOfValueToPlay = [0, 1] });

        sails.Entry = "sails";
        // The conversation is called at 1.5 seconds, after the 0.8 seconds from black. At 5, the
        // end of the clip, the block canvas call gets -1, which is no index in the list, where the
        // ferry's click gives 0.
        FromBlack(sails.Clip("sails", 5), 0.8f).At(1.5f, films.PlayDialogInTheCutscene, 0).At(5, films.TurnonCutsceneBlockCanvas, -1);
        hut.Area("ferry", 930, 335, 170, 60).Clicked.Calls(films.TurnonCutsceneBlockCanvas, 0).Calls(Hub.Answer);
    }
}
