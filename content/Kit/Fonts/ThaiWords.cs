using System.Diagnostics;
using System.Text;
using System.Text.Json;

namespace BrindleCove.Content.Kit;

/// <summary>Thai is written without spaces, and only a dictionary knows where its words end. Node.js has one.</summary>
public static class ThaiWords
{
    private const string Script = """
        const words = new Intl.Segmenter('th', { granularity: 'word' });
        const mark = text => [...words.segment(text)].map(word => word.segment).join('\u200B')
            .replace(/(?<![\u0E00-\u0E7F])\u200B|\u200B(?![\u0E00-\u0E7F])/g, '');
        const texts = JSON.parse(require('fs').readFileSync(0, 'utf8'));
        process.stdout.write(JSON.stringify(texts.map(mark)));
        """;

    /// <summary>Puts U+200B between the Thai words of each text, where a line may end. One call for many texts is fastest.</summary>
    public static string[] Separate(IReadOnlyList<string> texts)
    {
        using var node = Process.Start(new ProcessStartInfo("node")
        {
            ArgumentList = { "-e", Script },
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            StandardInputEncoding = new UTF8Encoding(false),
            StandardOutputEncoding = Encoding.UTF8,
        })!;
        using (var input = node.StandardInput)
            input.Write(JsonSerializer.Serialize(texts));
        var output = node.StandardOutput.ReadToEnd();
        node.WaitForExit();
        return node.ExitCode == 0
            ? JsonSerializer.Deserialize<string[]>(output)!
            : throw new InvalidOperationException("Node.js can't find the words of the Thai texts. Install a version with Intl.Segmenter (16 or newer).");
    }
}
