/*
 * Checks the forms in which data leaves and enters the app: encrypted text, JSON records read with
 * Wire, and the values that accounts and tests derive from stored dates.
 */
using System.Security.Cryptography;
using Kestova.Model;

namespace Kestova.Tests;

public class WireTests
{
    [Theory]
    [InlineData("", "Wl9/FCicciRXQ134rbODHw==")]
    [InlineData("请稍等", "E9JnzLY3HDf5rM0HZkIz/w==")]
    public void The_cipher_agrees_with_other_tools(string plain, string hidden)
    {
        var aes = new EasyAES("kestova-test-key", 256, "0123456789abcdef");
        Assert.Equal(hidden, aes.Encrypt(plain));
        Assert.Equal(plain, aes.Decrypt(hidden));
        // Leaving out the 256 must give another result, so the two constructors cannot be swapped.
        Assert.NotEqual(hidden, new EasyAES("kestova-test-key", "0123456789abcdef").Encrypt(plain));
        Assert.ThrowsAny<CryptographicException>(() => new EasyAES("another key", 256, "0123456789abcdef").Decrypt(hidden));
    }

    [Fact]
    public void Records_read_what_other_hosts_write_their_own_way()
    {
        // A number may come as text and the reverse, 1 counts as true, null becomes an empty
        // string, unknown fields are skipped, and a missing selected_level is -1.
        var profile = Wire.Read<Profile>("""{"Id":7,"point":"120","isactive":1,"pic":null,"unknown":[1]}""");
        Assert.Equal(("7", 120, true, "", -1), (profile.Id, profile.point, profile.isactive, profile.pic, profile.selected_level));
        Assert.Equal(1, Wire.Read<GetLessonPartModeResponse>("{}").effective_partMode);
        Assert.Empty(Wire.Read<GetAccountListResponse>("""{"errcode":0,"users":null}""").users);
    }

    [Fact]
    public void A_user_is_read_back_as_it_was_kept()
    {
        var user = new UserData(new LoginResponse { active_dev_id = "abc", isNewUser = true, progress = [new() { level_id = 3, cur_part_id = 5 }], profile = new() { name = "小\"明\"" } });
        var text = Wire.Write(user);
        Assert.StartsWith("""{"profile":{"Id":"","name":"小\"明\"","nickname":""", text);
        // Comparing the texts covers each field that is written, without naming them.
        Assert.Equal(text, Wire.Write(Wire.Read<UserData>(text)));
    }

    /// <summary>
    /// 1000 days are about 2.7 years and give 2; a birthday that cannot be read gives 3.
    /// </summary>
    [Theory]
    [InlineData(1000, 2)]
    [InlineData(null, 3)]
    public void An_avatar_shows_whole_years(int? days, int age)
    {
        var birthday = days is { } d ? DateTime.Now.AddDays(-d).ToString(Wire.DayFormat) : "unknown";
        Assert.Equal(age, new Account { birthday = birthday }.GetProfile().age);
    }

    /// <summary>
    /// Each save counts the 90 seconds as one whole minute, so two saves give 2, while Minutes
    /// stays 0.
    /// </summary>
    [Fact]
    public void Each_save_of_a_test_adds_the_time_since_it_began_but_only_the_time_at_play_is_told()
    {
        var test = new TestData { begin_time = DateTime.Now.AddSeconds(-90).ToString(Wire.TimeFormat) };
        test.Serialize();
        test.Serialize();
        Assert.Equal((2, 0), (test.metaData.answerTime, test.Minutes));
        Assert.Contains("\"answerTime\":2", test.data);
    }
}
