using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Pell_Common;

namespace BrindleCove.Content.Kit;

// What people say, what the story tells, and what the player is asked.
public sealed partial class LevelFrame
{
    public BaseDialogueManager Dialogues { get; private set; } = null!;

    /// <summary>Holds a portrait for each speaker.</summary>
    public SceneObject Portraits { get; private set; } = null!;

    public DynamicGameplayManager Choice { get; private set; } = null!;

    /// <summary>What the choice is about.</summary>
    public SceneObject Question { get; private set; } = null!;

    /// <summary>Closes the question without an answer. It is shown where the player can ask for it again.</summary>
    public PushButton PutsOff { get; private set; } = null!;

    private void Talk()
    {
        var canvas = Canvas("speech", LevelLayer.Speech);
        canvas.Hide();
        canvas.Add<Interlude>();
        var ground = canvas.Put<Image>("ground").Filling();
        ground.Opacity = 0;        // who speaks keeps his light
        ground.Object.Add<Ground>();
        var speech = canvas.Speech("Speech_Next", "Speech_Back", "Speech_Skip");
        // Speakers bring their own frames along.
        speech.Portrait!.Object.Hide();
        Portraits = speech.Portrait.Object.Parent!;
        Portraits.Get<Skin>()!.IsOn = false;

        Dialogues = Manager<BaseDialogueManager>();
        Dialogues.dialoguePanel = canvas;
        (Dialogues.nextDialogueBtn, Dialogues.previousDialogueBtn, Dialogues.skipBtn) = (speech.Next, speech.Back, speech.Skip);
        Dialogues.closeBtn = speech.Next!.Object.Parent!.Button("Speech_Close", plate: Plate.Main).At(Side.TopEnd, 20, 22, 236, 76).GoingBack();
        Dialogues.charNameText = speech.Speaker!.Object.Add<LocalizeText>();
        Dialogues.dialogueText = speech.Text!.Object.Add<LocalizeText>();
    }

    /// <summary>A sheet that tells how it begins or ends.</summary>
    private void Story()
    {
        var canvas = Canvas("story", LevelLayer.Story);
        var sheet = canvas.PopUp(1000, 480, isPaper: true);
        var story = Hub.TaskManager!.StartEndTextPanel;
        story.StartEndGameObject = sheet.Whole;
        story.CharacterNameText = Write("speaker", TextStyles.Heading, 48, 52);
        story.StartEndText = Write("story", TextStyles.Body.At(30), 116, 190);
        story.StartEndCloseButton = sheet.Field!.Button("Speech_Close", Signs.Next, Plate.Main).At(Side.Bottom, 0, 36, 300, 84).GoingBack();

        LocalizeText Write(string name, TextStyle style, float top, float height)
        {
            var text = sheet.Field!.Write("", style.Centred().Shrinking(0.8f), Palette.Ink).At(Side.Top, 0, top, 840, height).Object;
            text.Name = name;
            return text.Add<LocalizeText>();
        }
    }

    private void Choices()
    {
        var panel = Canvas("choice", LevelLayer.Choice).PopUp(864, 520, closes: true);
        Question = panel.Field!.Write("Choice", TextStyles.Heading.Centred().Shrinking(0.6f) with { WrapsFirst = true })
            .At(Side.Top, 0, 28, 700, 116).Object;
        Choice = Manager<DynamicGameplayManager>();
        Choice.DynamicGameplayPopUp = panel.Whole;
        PutsOff = panel.CloseButton!;
        PutsOff.Object.Hide();
        Choice.OptionAButton = panel.Field!.Button("Choice_A").At(Side.Top, 0, 164, 640, 104);
        Choice.OptionBButton = panel.Field!.Button("Choice_B").At(Side.Top, 0, 296, 640, 104);
    }
}
