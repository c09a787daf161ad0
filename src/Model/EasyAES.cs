using System.Security.Cryptography;
using System.Text;

namespace Kestova.Model;

/// <summary>AES in CBC mode with Base64 outside, for the answers about sign-in and for the app's log.</summary>
public sealed class EasyAES
{
    public byte[] Key { get; private set; } = [];
    public byte[] Iv { get; private set; } = [];

    public EasyAES(string key, int bit, string iv) => Init(key, bit, iv);

    public EasyAES(string key, string iv) : this(key, 128, iv) { }

    /// <summary>Takes another key. It has 256 bits, or else 128.</summary>
    public void Init(string key, int bit, string iv)
    {
        var text = Encoding.UTF8.GetBytes(key);
        Key = bit == 256 ? SHA256.HashData(text) : MD5.HashData(text);
        Iv = MD5.HashData(Encoding.UTF8.GetBytes(iv));
    }

    public string Encrypt(string text)
    {
        using var aes = Aes.Create();
        aes.Key = Key;
        return Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(text), Iv));
    }

    /// <summary>Throws a FormatException or a CryptographicException when the text was not made with this key.</summary>
    public string Decrypt(string text)
    {
        using var aes = Aes.Create();
        aes.Key = Key;
        var plain = Encoding.UTF8.GetString(aes.DecryptCbc(Convert.FromBase64String(text), Iv));
        return plain.StartsWith('\uFEFF') ? plain[1..] : plain;
    }
}
