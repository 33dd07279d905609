/*
 * Lets the player pick one of the servers he has joined and returns its address. Ask builds the
 * list, shows the dialog and reads _chosen after it has closed. SetData fills the buttons in the
 * order of the list, so the number of a button is also the index into _servers.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Asks which server is meant. The present one comes first.</summary>
[Screen("MainTitle/Dialog_SelectServer")]
public class Dialog_SelectServer : Dialogbase
{
    private Uri[] _servers = [];
    private Button[] _choices = [];
    private Uri? _chosen;

    /// <summary>None when the player means none. Whoever plays on one server only is not asked.</summary>
    public static async Task<Uri?> Ask()
    {
        var present = ApiCrypto.ApiBaseAddress!;
        // The present server is left out of the joined ones so that it is not listed twice:
        // present A with joined A and B gives A, B.
        Uri[] servers = [present, .. PlayerFolder.JoinedServers.Where(x => x != present)];
        if (servers.Length == 1)
            return present;
        Dialog_SelectServer? asked = null;
        await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_SelectServer>(dialog => (asked = dialog).SetData(servers));
        return asked?._chosen;
    }

    public static string NameOf(Uri server) => server.Scheme == Uri.UriSchemeHttp ? "このパソコン" : server.GetComponents(UriComponents.HostAndPort, UriFormat.Unescaped);

    public void OnClick_Server(int no)
    {
        _chosen = _servers[no];
        Hide();
    }

    public override void BackKey() => Hide();

    private void SetData(Uri[] servers)
    {
        _servers = servers;
        for (var i = 0; i < _choices.Length; i++)
        {
            // Buttons beyond the list are switched off, which keeps OnClick_Server inside
            // _servers: with two servers only buttons 0 and 1 stay on.
            _choices[i].Object.IsOn = i < servers.Length;
            if (i < servers.Length)
                _choices[i].Below<Label>()!.Text = NameOf(servers[i]);
        }
    }
}
