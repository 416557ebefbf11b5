using BrindleCove.Engine;
using Orvel_Kestrin;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Each conversation begins with its own first line and has one end, however the player gets there.</summary>
public sealed class ConversationTests : IDisposable
{
    private readonly LevelStage stage;
    private BaseCutsceneManager cutscenes = null!;
    private BaseDialogueManager dialogues = null!;

    public ConversationTests() => stage = new(Build);

    private void Build(LevelStage level)
    {
        cutscenes = level.Managers.Add<BaseCutsceneManager>();
        var panel = cutscenes.DialoguePanel = LevelStage.Hidden(LevelStage.Empty(level.Background, "panel"));
        (cutscenes.CharName, cutscenes.Dialog) = (Text(panel, "name"), Text(panel, "line"));
        cutscenes.NextButton = LevelStage.Button(panel, "next", 200, 0);
        cutscenes.PreviousButton = LevelStage.Button(panel, "back", -200, 0);
        cutscenes.SkipButton = LevelStage.Button(panel, "skip", 0, 200);
        cutscenes.CloseButton = LevelStage.Button(panel, "close", 0, -200);
        cutscenes.CharacterTexts = ["Velmira", "Mum"];
        cutscenes.CharactersImage = [.. cutscenes.CharacterTexts.Select(name => LevelStage.Empty(panel, name))];
        cutscenes.Texts = [.. Enumerable.Range(0, 7).Select(i => $"line {i}")];
        cutscenes.OrderID =
        [
            new() { OrderOfValueToPlay = [0, 1], StartingSave = "call began", EndingSave = "call over" },
            new() { OrderOfValueToPlay = [1], EndingSave = "door over" },
            new() { OrderOfValueToPlay = [0, 1, 0, 0], EndingSave = "talk over" },
        ];
        foreach (var entry in cutscenes.OrderID)
            entry.OnComplete.Add(() => level.Log.Add($"{cutscenes.OrderID.IndexOf(entry)} complete"));
        var film = LevelStage.Hidden(LevelStage.Empty(level.Background, "film"));
        (cutscenes.CutsceneBlockCanvas, cutscenes.CutsceneAnimator) = ([film], [film.Add<Animator>()]);

        dialogues = level.Managers.Add<BaseDialogueManager>();
        (dialogues.dialoguePanel, dialogues.charNameText, dialogues.dialogueText) = (panel, cutscenes.CharName, cutscenes.Dialog);
        for (var i = 0; i < 2; i++)
        {
            var dialogue = new DialogueTemplate
            {
                canUseEvent = true, characterNameText = ["Aldous", "Aldous"], DialogueText = [$"dialogue {i}", "Good night."],
                dialogueAudios = [Tones.Clip("hm", 1), Tones.Clip("good night", 3)],
            };
            level.Logs($"dialogue {i}", dialogue.onTextStart, dialogue.onTextCompleted);
            dialogues.dialogueList.Add(dialogue);
            dialogues.saveData.Add(new() { startString = $"began {i}", endString = $"over {i}" });
        }
    }

    private static LocalizeText Text(SceneObject panel, string name)
    {
        var text = LevelStage.Empty(panel, name);
        text.Add<Label>();
        return text.Add<LocalizeText>();
    }

    private string Line => cutscenes.Dialog!.TextUI!.Text;

    /// <summary>The panel as the player sees it: the line, the face, the buttons.</summary>
    private string Shown => !cutscenes.DialoguePanel!.IsShown ? "" : string.Join(' ', [
        Line, .. cutscenes.DialoguePanel.Children.Where(item => item.IsShown && item.Get<Label>() is null).Select(item => item.Name)]);

    [Fact]
    public void ThePlayerTurnsTheLinesOfAConversation()
    {
        cutscenes.IsNoVoiceover = true;
        cutscenes.PlayDialog(2);
        Assert.Equal("line 3 next skip Velmira", Shown);
        stage.Click("next");
        Assert.Equal("line 4 next back skip Mum", Shown);
        stage.Click("back").Click("next").Click("next").Click("next");
        Assert.Equal("line 6 back close Velmira", Shown);
        stage.Click("close");
        Assert.Equal("", Shown);
        Assert.Equal(["2 complete"], stage.Log);

        cutscenes.PlayDialog(0);
        Assert.Equal("line 0 next Velmira", Shown);
    }

    [Fact]
    public void WhoSkipsAConversationMissesNoneOfTheNext()
    {
        cutscenes.PlayDialog(0);
        stage.Click("skip");
        cutscenes.PlayDialog(1);
        Assert.Equal("line 2 close Mum", Shown);
        cutscenes.PlayDialog(2);            // people don't talk over each other
        stage.Hand.Wait(2.1f);
        Assert.Equal(["0 complete", "1 complete"], stage.Log);
        Assert.Equal(["call began", "call over", "door over"], SaveManager.LevelData.customSave);
    }

    [Fact]
    public void ACutSceneWaitsWhilePeopleTalk()
    {
        var film = cutscenes.CutsceneAnimator[0];
        cutscenes.TurnonCutsceneBlockCanvas(0);
        cutscenes.PlayDialogInTheCutscene(0);
        Assert.Equal(0, film.Speed);
        stage.Managers.Hide();              // the conversation ends all the same
        stage.Hand.Wait(4.1f);
        Assert.Equal(1, film.Speed);
        cutscenes.TurnonCutsceneBlockCanvas(-1);
        Assert.False(film.Object.IsShown);
    }

    [Fact]
    public void ASpokenDialogueLastsAsLongAsItsVoicesAndReaders()
    {
        dialogues.isAudioRequired = true;
        dialogues.PlayDialogue(0);
        dialogues.PlayDialogue(1);
        Assert.Equal("dialogue 0", Line);
        stage.Hand.Wait(1.9f);
        Assert.Equal("dialogue 0", Line);       // its voice is shorter than it takes to read
        stage.Hand.Wait(0.2f);
        Assert.Equal("Good night.", Line);
        stage.Hand.Wait(2.8f);
        Assert.Equal(["dialogue 0 opened"], stage.Log);
        stage.Hand.Wait(0.2f);
        dialogues.PlayDialogue(1);
        dialogues.SkipToEnd();
        dialogues.Skip();
        Assert.Equal(["dialogue 0 opened", "dialogue 0 closed", "dialogue 1 opened"], stage.Log);
        Assert.Equal(["began 0", "over 0", "began 1", "over 1"], SaveManager.LevelData.customSave);
    }

    public void Dispose() => stage.Dispose();
}
