/*
 * Checks TextLayout by its measurements and by the pictures it draws. Layout makes each box over
 * the shared TestFonts.Book, which has no system fonts, so line counts and sizes can be expected
 * as fixed numbers. Where numbers don't suffice, Picture draws the text into a small bitmap, and
 * the tests compare its bytes, their sum through InkOf, or the share that differs through
 * Difference. The test that makes a layout also disposes it.
 */
using System.Diagnostics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Texts of all languages: that they are whole, in order and within their box.</summary>
public sealed class TextLayoutTests
{
    /// <summary>
    /// Has no space to break at: at size 30 it takes three lines of 300, and to stay on one line it
    /// has to shrink to 13.
    /// </summary>
    private const string LongWord = "Donaudampfschifffahrtsgesellschaftskapitän";

    /// <summary>A text of each language, and its lines at a width of 400.</summary>
    public static readonly (string Language, string Text, int Lines)[] Texts =
    [
        ("en", "The cabinet is locked. Only 30 % is left, and you can go on from here at any time.", 3),
        ("ar", "لم يبق سوى 30٪. سيُحفظ تقدمك ويمكنك المتابعة من هنا في أي وقت (الفصل 12).", 3),
        ("fr", "L’armoire est fermée à clé. Que faire ? Il ne reste que 30 % à découvrir.", 3),
        ("de", "Es fehlen nur noch 30 %. Donaudampfschifffahrtsgesellschaftskapitänsmützenabzeichen liegen bereit.", 4),
        ("el", "Το ντουλάπι είναι κλειδωμένο. Απομένει μόνο το 30 %.", 2),
        ("it", "L’armadietto è chiuso a chiave. Manca solo il 30 %.", 2),
        ("pl", "Szafka jest zamknięta na klucz. Zostało tylko 30 %.", 2),
        ("pt", "O armário está trancado. Faltam apenas 30 %.", 2),
        ("ru", "Шкаф заперт. Осталось всего 30 %, продолжить можно в любой момент.", 3),
        ("tr", "Dolap kilitli. Yalnızca %30 kaldı, istediğin zaman sürdürebilirsin.", 2),
        ("zh-Hans", "柜子锁着。只剩下30%了，你的进度会保留，随时可以从这里继续“调查”……", 3),
        ("zh-Hant", "櫃子鎖著。只剩下30%了，你的進度會保留，隨時可以從這裡繼續「調查」。", 3),
        ("da", "Skabet er låst. Der mangler kun 30 %.", 2),
        ("ja", "戸棚には鍵がかかっています。残りはあと30%。いつでもここから「続き」を始められます。", 3),
        ("ko", "캐비닛이 잠겨 있습니다. 이제 30%만 남았으며 언제든지 여기서 계속할 수 있습니다.", 3),
        ("ms", "Kabinet itu berkunci. Hanya tinggal 30 %.", 2),
        ("es", "¿Quién cerró el armario? Solo falta el 30 %.", 2),
        ("sv", "Skåpet är låst. Bara 30 % återstår.", 2),
        ("vi", "Chiếc tủ đã bị khóa. Chỉ còn lại 30 %, bạn có thể tiếp tục bất cứ lúc nào.", 3),
        ("nl", "De kast zit op slot. Er ontbreekt nog maar 30 %.", 2),
        ("cs", "Skříňka je zamčená. Zbývá už jen 30 %.", 2),
        ("he", "הארון נעול. נותרו רק 30%, וההתקדמות שלך (פרק 12) תישמר.", 2),
        ("id", "Lemari itu terkunci. Hanya tersisa 30 %.", 2),
        ("th", "ตู้ล็อกอยู่ เหลืออีกเพียง 30 % เท่านั้น คุณสามารถเล่นต่อจากตรงนี้ได้ทุกเมื่อ", 2),
        ("hu", "A szekrény zárva van. Már csak 30 % hiányzik.", 2),
        ("hi", "अलमारी बंद है। अब केवल 30 % बाकी है, आप कभी भी यहाँ से आगे बढ़ सकते हैं।", 2),
    ];

    /// <summary>
    /// One case for each language. TestFonts hands the same texts to GameFonts.Make, so a new row
    /// also changes what the test fonts are made from.
    /// </summary>
    public static TheoryData<string, string, int> Sentences => new(Texts);

    /// <summary>Others may call themselves anything. It may cost a moment, and not the game.</summary>
    [Theory]
    [InlineData("W", "", "")]
    [InlineData("W ", "", "", float.PositiveInfinity)]
    [InlineData("(", "א", ")")]
    [InlineData("(", "א", "]")]
    [InlineData("aא", "", "")]
    public void LongTextsCostNothing(string begin, string middle, string end, float size = 30)
    {
        // The time covers building and drawing, so work that a layout puts off until Draw counts
        // as well.
        var clock = Stopwatch.StartNew();
        // With brackets this makes 100,001 letters, nested 50,000 deep and closed by the right or
        // the wrong bracket. W alone offers no space to break at.
        using var layout = Layout(Many(begin) + middle + Many(end), width: 300);
        // The height and the smallest size ask the layout to shrink the text, although it is far
        // too long to fit even at 15.
        layout.Height = 100;
        layout.Style = new() { Size = size, SmallestSize = 15, Align = TextAlign.Center };
        using var screen = new SKBitmap(300, 100);
        using var canvas = new SKCanvas(screen);
        layout.Draw(canvas, 0, 0, Colour.White);
        Assert.InRange(clock.Elapsed.TotalSeconds, 0, 10);

        static string Many(string part) => string.Concat(Enumerable.Repeat(part, 50_000));
    }

    [Theory]
    [InlineData("en", "12:05 AM", "01:06 PM")]
    [InlineData("de", "00:05", "13:06")]
    [InlineData("ar", "12:05 ص", "01:06 م")]
    [InlineData("ja", "00:05", "13:06")]
    public void TimesAreWrittenAsPeopleDo(string language, string night, string noon)
    {
        // Five past midnight tells the clocks apart: 12:05 with twelve hours, 00:05 with
        // twenty-four.
        var its = new Language(language);
        Assert.Equal((night, noon), (its.Write(new TimeOnly(0, 5)), its.Write(new TimeOnly(13, 6))));
    }

    [Theory]
    [MemberData(nameof(Sentences))]
    public void EachLanguageHasItsLettersAndWrapsWhereItMay(string language, string text, int lines)
    {
        // Thai is written without spaces between words, so ThaiWords separates them first. It
        // takes and returns several texts, here a single one.
        using var layout = Layout(language == "th" ? ThaiWords.Separate([text])[0] : text, width: 400);
        layout.Language = language;

        // No font of the computer can fill in, so a letter that the game's own fonts lack shows up
        // here.
        Assert.False(layout.LacksGlyphs);
        Assert.Equal(lines, layout.LineCount);
        // The lower bound catches a text that wraps much too early, which the upper one would let
        // pass.
        Assert.InRange(layout.Size.Width, 300, 400);
    }

    [Theory]
    [InlineData("いつでもここから\n続きを始められます。")]
    [InlineData("かかっています。\n残りは戸棚")]
    [InlineData("戸棚にはいい鍵。\n残りはあとで")]
    [InlineData("戸棚には鍵がかかって\nいます。")]       // no phrase begins late enough
    [InlineData("鍵棚戸鍵棚戸鍵棚戸鍵\n棚戸鍵")]
    [InlineData("柜子锁着，只剩下柜子\n锁着")]           // Chinese has no phrases to keep
    public void JapaneseLinesEndBetweenPhrases(string lines)
    {
        // Has its breaks written in and unlimited width, so it never wraps by itself and shows
        // where the other should.
        using var wanted = Layout(lines, float.PositiveInfinity);
        // At size 30 a width of 310 holds ten full-width letters. The first case breaks after
        // eight, because the next phrase has three and would make eleven; the fifth has no phrases
        // and breaks after ten.
        using var layout = Layout(lines.Replace("\n", ""), width: 310);
        wanted.Style = layout.Style = new() { Size = 30 };
        Assert.Equal(Picture(wanted), Picture(layout));
    }

    [Theory]
    [InlineData("נותרו 30%", "30% ורתונ")]
    [InlineData("פרק (12) של 50", "50 לש (12) קרפ")]
    [InlineData("Level 3: נותרו 30", "Level 3: 30 ורתונ")]
    [InlineData("שם: Anna-Lena, 7", "Anna-Lena, 7 :םש")]
    [InlineData("לְהַמשִׁיך", "ךיִׁשמַהְל")]
    [InlineData("لغة", "ﺔﻐﻟ")]
    public void TextFromRightToLeftLooksLikeItsLettersInDisplayOrder(string text, string display)
    {
        // The layout puts the first text in order itself, while the second is drawn just as it
        // stands. A result near 0 means that both show the same letters in the same places.
        Assert.InRange(Difference(text, display), 0, 0.1);
        Assert.InRange(Difference(text, new string([.. display.Reverse()])), 0.2, 2);   // or the line above would prove nothing
    }


    [Theory]
    [InlineData("Weiter", 300, 0, 0, 1, 30)]                            // fits as it is
    [InlineData("Untersuchung fortsetzen", 300, 0, 24, 1, 24)]          // shrinks to stay on one line
    [InlineData("Untersuchung jetzt fortsetzen", 300, 0, 24, 2, 30)]    // would shrink too far, so it wraps
    [InlineData("Eins\nzwei", 300, 0, 0, 2, 30)]
    [InlineData(LongWord, 300, 0, 0, 3, 30)]                            // a word that is too long is broken, never clipped
    [InlineData(LongWord, 300, 0, 10, 1, 13)]
    [InlineData("Untersuchung jetzt fortsetzen", 300, 1, 0, 1, 30)]     // cut, with dots at its end
    [InlineData("e\u0301e\u0301", -5, 0, 0, 2, 30)]                     // no room at all: each letter by itself, with its mark
    public void TextFitsItsBox(string text, float width, int maxLines, float smallestSize, int lines, int size)
    {
        using var layout = Layout(text, width);
        // Zero switches a limit off: the long word stays at 30 on three lines with a smallest size
        // of 0, and shrinks to one line with 10. The same holds for the number of lines.
        layout.Style = new() { Family = "Merienda", Weight = 700, Size = 30, SmallestSize = smallestSize, MaxLines = maxLines };

        // The cast cuts off the decimals of the size, so 13 stands for anything from 13 up to 14.
        Assert.Equal((lines, size), (layout.LineCount, (int)layout.FontSize));
        // A box can be narrower than a single letter. At a width of -5 the font size is the limit
        // instead, as each letter still gets a line.
        Assert.InRange(layout.Size.Width, 0, Math.Max(width, layout.FontSize));
    }

    /// <summary>In a wide box its ink is in one half, whichever way the interface reads.</summary>
    [Theory]
    [InlineData("12 keys", false)]
    [InlineData("12 מפתחות", true)]
    public void ATextCanStandWhereItsOwnWritingBegins(string text, bool isAtRight)
    {
        foreach (var rightToLeft in new[] { false, true })
        {
            // Picture draws from x = 10, so the box reaches from 10 to 390 and its middle is at
            // 200, where the two halves meet.
            using var layout = Layout(text, width: 380);
            (layout.Style, layout.RightToLeft) = (new() { Align = TextAlign.Own }, rightToLeft);
            // Ink to the left of 200 counts as negative, ink to the right as positive, and the
            // sign of the sum names the side. The remainder gives the column, as the picture has
            // 400 bytes to a row.
            var ink = Picture(layout).Select((ink, place) => place % 400 >= 200 ? ink : -ink).Sum();
            Assert.Equal(isAtRight, ink > 0);
        }
    }

    [Fact]
    public void TextWrittenLetterByLetterKeepsItsLines()
    {
        using var layout = Layout("The cabinet is locked, and the key is gone.", width: 300);
        // Measured before any letter is held back, as the standard for both checks below.
        var (size, whole) = (layout.Size, InkOf(layout));

        layout.ShownLetters = 15;
        var part = InkOf(layout);
        // Hidden letters keep their place, so lines don't jump while a text appears. 15 of 43
        // characters are about a third, which the range for the ink leaves room for.
        Assert.Equal(size, layout.Size);
        Assert.InRange(part, 0.2 * whole, 0.5 * whole);

        layout.ShownLetters = layout.LetterCount;
        Assert.Equal(whole, InkOf(layout));
    }

    [Fact]
    public void DrawingAgainTakesNoMemory()
    {
        // Has no canvas attached to it, so the drawing calls lead nowhere and no bitmap takes part
        // in the measurement.
        using var canvas = new SKNWayCanvas(100, 100);
        using var layout = Layout("The cabinet is locked.", width: 200);
        layout.Style = new() { Shadow = 0.5f, Outline = Colour.Black, Gradient = [Colour.White, Colour.Black] };
        // The first drawing may allocate what the layout keeps for later; only the second has to
        // do without. The style is set before it, so nothing changes between the two.
        layout.Draw(canvas, 0, 0, Colour.White);

        // Counts this thread only, so tests that run at the same time don't disturb the result.
        var before = GC.GetAllocatedBytesForCurrentThread();
        layout.Draw(canvas, 0, 0, Colour.White);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    /// <summary>
    /// The caller owns the layout and has to dispose it. An infinite width leaves only the line
    /// breaks in the text itself.
    /// </summary>
    private static TextLayout Layout(string text, float width) => new(TestFonts.Book) { Text = text, Width = width };

    // The share of the ink that the two texts don't have in common.
    private static double Difference(string text, string display)
    {
        using var ordered = Layout(text, float.PositiveInfinity);
        using var raw = Layout(display, float.PositiveInfinity);
        // Raw keeps the letters in the order given, which makes the display text a picture of the
        // wanted result.
        raw.Style = new() { Raw = true };
        var (first, second) = (Picture(ordered), Picture(raw));
        // Differences count on both sides: equal pictures give 0, and two with 100 of ink each
        // that nowhere meet give 200 / 100 = 2.
        return first.Zip(second, (a, b) => Math.Abs(a - b)).Sum() / (double)first.Sum(ink => ink);
    }

    /// <summary>
    /// The selector widens each byte to an int, as Sum has no form for bytes.
    /// </summary>
    private static int InkOf(TextLayout layout) => Picture(layout).Sum(ink => ink);

    private static byte[] Picture(TextLayout layout)
    {
        // Alpha8 stores one byte of coverage for each pixel, so the colour of the text plays no
        // part. What lies outside 400 by 100 is cut off and not compared.
        using var bitmap = new SKBitmap(new SKImageInfo(400, 100, SKColorType.Alpha8));
        using var canvas = new SKCanvas(bitmap);
        layout.Draw(canvas, 10, 0, Colour.Black);
        return bitmap.Bytes;
    }
}
