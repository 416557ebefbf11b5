using System.Security.Cryptography;

namespace BrindleCove.Engine;

/// <summary>AES-128 in CBC mode with PKCS#7 padding, under one key and one vector of 16 bytes each. No header, no salt.</summary>
public sealed class RecordCipher : IDisposable
{
    private readonly Aes aes = Aes.Create();
    private readonly byte[] vector;

    public RecordCipher(byte[] key, byte[] vector)
    {
        if (key.Length != 16 || vector.Length != 16)
            throw new ArgumentException($"Key and vector need 16 bytes each, not {key.Length} and {vector.Length}.");
        aes.Key = key;
        this.vector = vector;
    }

    public byte[] Encrypt(ReadOnlySpan<byte> plain) => aes.EncryptCbc(plain, vector);

    /// <exception cref="CryptographicException">The bytes are cut off or were written under another key.</exception>
    public byte[] Decrypt(ReadOnlySpan<byte> encrypted) => aes.DecryptCbc(encrypted, vector);

    public void Dispose() => aes.Dispose();
}
