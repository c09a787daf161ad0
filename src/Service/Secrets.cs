using System.Security.Cryptography;
using System.Text;

namespace Kestova.Service;

static class Secrets
{
    /// <summary>Rounds for a password, and for a code: trying a million codes takes longer than one lives.</summary>
    public const int PasswordRounds = 600_000, CodeRounds = 20_000;

    const int SaltSize = 16, HashSize = 32;

    // One is reckoned at a time: whoever guesses holds up other guesses, and nobody's saves.
    static readonly SemaphoreSlim turn = new(1);

    /// <summary>For what people type: slow to guess, as "rounds.salt.hash".</summary>
    public static async Task<string> Hash(string secret, int rounds)
    {
        var salt = RandomNumberGenerator.GetBytes(SaltSize);
        return $"{rounds}.{Convert.ToBase64String(salt)}.{Convert.ToBase64String(await Derive(secret, salt, rounds))}";
    }

    public static async Task<bool> Matches(string secret, string hash)
    {
        var parts = hash.Split('.');
        return CryptographicOperations.FixedTimeEquals(await Derive(secret, Convert.FromBase64String(parts[1]), int.Parse(parts[0])), Convert.FromBase64String(parts[2]));
    }

    static async Task<byte[]> Derive(string secret, byte[] salt, int rounds)
    {
        await turn.WaitAsync();
        try
        {
            return Rfc2898DeriveBytes.Pbkdf2(Encoding.UTF8.GetBytes(secret), salt, rounds, HashAlgorithmName.SHA256, HashSize);
        }
        finally
        {
            turn.Release();
        }
    }

    /// <summary>A token nobody can guess, so a plain hash hides it well enough.</summary>
    public static string NewToken() => RandomNumberGenerator.GetHexString(32, lowercase: true);

    public static string HashToken(string token) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(token)));
}
